import type { Page } from '@playwright/test';
import { createLicenses } from '../local-server/market/licenses';
import { expect, signInBefore, test, text } from './fixtures';

const OWNER = 500000002;
const LICENSE_EXPIRED = 10;

const button = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const field = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByLabel(`${text(key)} *`).filter({ visible: true });

test('a listing whose license has run out is published again under a new one', async ({ page, local }) => {
  const { person } = await signInBefore(page, local, OWNER);
  const { world } = local;
  const license = world
    .keep(createLicenses)
    .find(({ property }) => (property as { status?: number }).status === LICENSE_EXPIRED);
  const closed = license?.property as { id: number; status: number };

  await page.goto(`/?link=tarviksa://ad/${closed.id}`);
  await page.getByText(text('click_here')).filter({ visible: true }).click();
  await field(page, 'ad_license_no').fill(String(license?.number));
  // Somebody else's ID: refused, and what was typed is still there.
  await field(page, 'national_id').fill('1000000000');
  await button(page, 'next').click();
  await expect(page.getByText('ترخيص الإعلان لمعلن آخر')).toBeVisible();
  await expect(field(page, 'ad_license_no')).toHaveValue(String(license?.number));

  await field(page, 'national_id').fill('1044100002');
  await button(page, 'next').click();
  await expect(page.getByText(text('replicate_ad_caption'))).toBeVisible();
  await button(page, 'next').click();
  await expect(page.getByText(text('copy_success'))).toBeVisible();
  await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();

  const published = [...world.listings.values()].at(-1);
  expect(published).toMatchObject({ user_id: person.user_id, status: 0, ad_license_number: license?.number });
  expect(closed.status).toBe(1);
});

import type { Page } from '@playwright/test';
import type { TranslationKey } from '../app/texts/table';
import { createDeeds } from '../local-server/market/deeds';
import { expect, markerWithPrice, signInBeforeLoading, startMapInDistrict, test, text } from './fixtures';

const OWNER = 500000002;
const OWNER_ID = '1044100002';

const button = (page: Page, key: TranslationKey) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const field = (page: Page, key: TranslationKey) =>
  page.getByLabel(`${text(key)} *`).filter({ visible: true });
const pressNext = (page: Page) => button(page, 'next').click();

// Zooms in until the map accepts the location, which requires a close view.
async function choosePlace(page: Page) {
  const yes = button(page, 'yes');
  await expect(async () => {
    if (!(await yes.isVisible())) {
      await page.mouse.move(180, 400);
      await page.mouse.wheel(0, -1000);
      await pressNext(page);
    }
    await expect(yes).toBeVisible({ timeout: 1500 });
  }).toPass();
  await yes.click();
}

test('a license creates only one listing, even if Next is pressed twice, and the edit screen opens', async ({
  page,
  server,
  local,
}) => {
  await signInBeforeLoading(page, local, OWNER);
  await page.goto('/');
  await page.getByRole('tab', { name: text('add') }).click();
  await page.getByRole('button', { name: `${text('add_licensed_listing')},` }).click();

  // Rejected license numbers stay in the form.
  for (const [license, reason] of [
    ['7100000021', 'انتهى ترخيص الإعلان'],
    ['7100000022', 'أوقفت الهيئة العامة للعقار'],
  ] as const) {
    await field(page, 'ad_license_no').fill(license);
    await field(page, 'national_id').fill(OWNER_ID);
    await pressNext(page);
    await expect(page.getByText(reason).filter({ visible: true })).toBeVisible();
    await expect(field(page, 'ad_license_no')).toHaveValue(license);
  }
  const help = page.waitForEvent('popup');
  await button(page, 'ok').click();
  expect((await help).url()).toContain('/help/unpublished-listings');

  await field(page, 'ad_license_no').fill('7100000001');
  await pressNext(page);
  await expect(page.getByText('خالد الدوسري')).toBeVisible();
  await pressNext(page);
  await expect(page.getByRole('heading', { name: text('selected_images') })).toBeVisible();
  await pressNext(page);

  await choosePlace(page);
  await page.getByLabel(text('price')).filter({ visible: true }).fill('45000');
  await button(page, 'next').dblclick();
  await button(page, 'ok').click();
  await expect(page.getByRole('heading', { name: text('edit_listing') })).toBeVisible();
  expect(await server.requests('Listing.createFromNhc')).toHaveLength(1);

  await page.goBack();
  await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
});

test('a listing with an expired license is published again with a new license', async ({ page, local }) => {
  const { person } = await signInBeforeLoading(page, local, OWNER);
  const { world } = local;
  const listings = () => [...world.listings.values()].filter(({ user_id }) => user_id === person.user_id);
  const expired = listings().find(({ status }) => status === 10);

  await page.goto(`/?link=tarviksa://ad/${expired?.id}`);
  await button(page, 'click_here').click();
  await field(page, 'ad_license_no').fill('7100000021');
  await field(page, 'national_id').fill(OWNER_ID);
  await pressNext(page);
  const refusal = page.getByRole('button', { name: 'انتهى ترخيص الإعلان', exact: true });
  await expect(refusal).toBeVisible();
  await field(page, 'ad_license_no').fill('7100000011');
  await pressNext(page);
  await expect(page.getByText(text('replicate_ad_caption'))).toBeVisible();
  // Check immediately, because the message also disappears by itself after a while.
  expect(await refusal.isVisible()).toBe(false);
  await pressNext(page);
  await expect(page.getByText(text('copy_success'))).toBeVisible();
  await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();

  const { category, area } = expired ?? {};
  expect(listings().at(-1)).toMatchObject({ status: 0, ad_license_number: '7100000011', category, area });
  expect(expired?.status).toBe(1);
});

test.describe('in a time zone where the date differs from UTC', () => {
  const timeZone = new Date().getUTCHours() < 11 ? 'Pacific/Pago_Pago' : 'Pacific/Kiritimati';
  test.use({ timezoneId: timeZone });

  test('an owner without a license requests one with the deed, and the map shows the next step', async ({
    page,
    local,
  }) => {
    await startMapInDistrict(page);
    await signInBeforeLoading(page, local, OWNER);
    // The form's default birth date is today, so the deed's owner must have been born today.
    const [deed] = local.world.getOrCreate(createDeeds);
    Object.assign(deed ?? {}, { birthDate: new Date().toLocaleDateString('sv', { timeZone }) });
    await page.goto('/');
    await page.getByRole('tab', { name: text('add') }).click();
    await page.getByRole('button', { name: `${text('add_listing_by_tarvik')},` }).click();
    await button(page, 'continue').click();
    await page.getByLabel(text('deed_number')).fill(String(deed?.number));
    await page.getByLabel(text('owner_id_short')).fill(OWNER_ID);
    await pressNext(page);

    await page.getByRole('radio', { name: 'غرفة للإيجار', exact: true }).click();
    await pressNext(page);
    await expect(page.getByRole('heading', { name: text('selected_images') })).toBeVisible();
    await pressNext(page);
    await choosePlace(page);
    await expect(page.getByRole('heading', { name: text('enter_ad_details_header') })).toBeVisible();
    await pressNext(page);
    await page.getByLabel('المساحة').filter({ visible: true }).fill('30');
    await page.getByLabel(text('yearly_price')).filter({ visible: true }).fill('9000');
    await page.getByRole('checkbox').filter({ visible: true }).click();
    await pressNext(page);
    await button(page, 'publish_now').click();

    // The advertising space fee must be paid first.
    await page.getByRole('radio', { name: text('bank_card') }).click();
    await page.getByRole('textbox', { name: text('card_number') }).fill('4464040000000007');
    await page.getByRole('textbox', { name: text('expiration_date') }).fill('4001');
    await page.getByRole('textbox', { name: text('card_security_code') }).fill('737');
    await page
      .getByRole('dialog')
      .getByRole('button', { name: text('pay'), exact: true })
      .click();
    await button(page, 'continue').click();
    await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
    await expect(markerWithPrice(page, 9)).toBeVisible();
    const published = [...local.world.listings.values()].at(-1);
    const site = page.waitForEvent('popup');
    await page.getByRole('button', { name: new RegExp(`#${published?.id}`) }).click();
    expect((await site).url()).toMatch(new RegExp(`/mlr/${published?.id}/\\?otp=\\d+$`));
  });
});

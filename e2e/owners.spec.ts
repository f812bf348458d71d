import type { Page } from '@playwright/test';
import type { TranslationKey } from '../app/texts/table';
import { expect, priceMarkers, signInBeforeLoading, test, text } from './fixtures';

const BROKER = 500000003;
const APARTMENT = 'شقة';
const APARTMENTS_FOR_SALE = 6;

const button = (page: Page, key: TranslationKey) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });

test('a promoted listing comes first in the search until its campaign is stopped', async ({
  page,
  local,
  server,
}) => {
  const { person } = await signInBeforeLoading(page, local, BROKER);
  const { id = 0, price = 0 } =
    [...local.world.listings.values()].find(
      ({ user_id, category }) => user_id === person.user_id && category === APARTMENTS_FOR_SALE,
    ) ?? {};
  const open = () => page.goto(`/?link=tarviksa://ad/${id}`);

  await open();
  await page.getByRole('button', { name: `${text('campaigns')},` }).click();
  await button(page, 'start_service').click();
  await page.getByRole('textbox', { name: text('daily_budget') }).fill('30');
  await button(page, 'promote_listing').dblclick();
  await expect(page.getByText(text('campaign_created_successfully'))).toBeVisible();
  expect(await server.requests('SovCampaign.create')).toHaveLength(1);

  await page.goBack();
  await page.getByRole('tab', { name: text('for_sale') }).click();
  await page.getByRole('radio', { name: APARTMENT, exact: true }).click();
  // The marker of a promoted listing has an icon before the price.
  const marker = priceMarkers(page).filter({ hasText: String(price / 1000), has: page.locator('svg + div') });
  await expect(marker.first()).toBeVisible();
  await button(page, 'show_list').click();
  const rows = page.getByRole('button', { name: /ريال/ });
  await rows.first().click();
  await expect(page.getByText(String(id), { exact: true }).filter({ visible: true })).toBeVisible();

  await page.getByRole('button', { name: new RegExp(text('status_ACTIVE')) }).click();
  await button(page, 'stop_campaign').click();
  await button(page, 'confirm').click();
  await button(page, 'ok').click();
  await expect(page.getByText(text('status_STOPPED')).filter({ visible: true })).toBeVisible();
  expect(local.world.listings.get(id)?.sov_campaign_id).toBe(0);
});

test('the deed number can’t be changed while the request is being sent', async ({ page, local, server }) => {
  const { person } = await signInBeforeLoading(page, local, BROKER);
  const listing = [...local.world.listings.values()].find(({ user_id }) => user_id === person.user_id);
  await page.goto(`/?link=tarviksa://ad/${listing?.id}`);
  await button(page, 'listing_titling').click();
  await button(page, 'next').click();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const deed = field(text('deed_code'));
  await field(`${text('field_name')} :`).fill('سارة');
  await field(text('id_number')).fill('1044100001');
  await deed.fill('3122');
  await button(page, 'next').click();

  const releaseCreateListingTitling = await server.hold('createListingTitling');
  await button(page, 'ok').click();
  await expect(deed).not.toBeEditable();
  await deed.press('End');
  await page.keyboard.type('9');
  await expect(deed).toBeFocused();
  await expect(deed).toHaveValue('3122');
  await releaseCreateListingTitling();

  await expect(page.getByRole('radio', { name: text('instant_pay') })).toBeVisible();
  const [sent, ...more] = await server.requests('createListingTitling');
  expect(sent?.variables).toMatchObject({ request: { deed_id: '3122' } });
  expect(more).toEqual([]);
});

import type { Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { findCategory } from '../local-server/market/categories';
import { expect, readLocalStorage, signInBeforeLoading, test, text } from './fixtures';

const APARTMENTS_FOR_RENT = 1;
const BROKER = 500000003;

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language];
  const button = (page: Page, key: TranslationKey) =>
    page
      .getByRole('button', { name: text(key), exact: true })
      .filter({ visible: true })
      .first();

  test.describe(language, () => {
    test.beforeEach(({ page }) =>
      page.addInitScript((lang) => localStorage.setItem('last_language', JSON.stringify(lang)), language),
    );

    test('a seeker adds a property request and sees matching listings', async ({ page, local, server }) => {
      await signInBeforeLoading(page, local);
      await page.goto('/');
      await page.getByRole('tab', { name: text('my_profile') }).click();
      await page.getByText(text('my_orders'), { exact: true }).click();
      await expect(page.getByText(text('no_alerts_msg'))).toBeVisible();

      await button(page, 'new_order').click();
      await page.getByRole('button', { name: text('category') }).click();
      const category = findCategory(APARTMENTS_FOR_RENT)?.[language] ?? '';
      await expect(page.getByText(category, { exact: true })).toBeVisible();
      await button(page, 'ok').click();
      await page.getByRole('radio', { name: '3', exact: true }).click();
      await button(page, 'next').click();

      const map = page.getByRole('region', { name: text('map') }).filter({ visible: true });
      await map.hover();
      await page.mouse.down();
      await map.hover({ position: { x: 260, y: 120 } });
      await page.mouse.up();
      await button(page, 'next').click();
      await page.getByLabel(text('description')).fill('12 km');
      await button(page, 'submit').click();
      await expect(page.getByText(text('subscribed_success'))).toBeVisible();
      const [created] = await server.requests('User.createSearch');
      expect(created?.variables).toMatchObject({ category: APARTMENTS_FOR_RENT, where: { beds: { eq: 3 } } });

      await page.getByRole('tab', { name: text('my_profile') }).click();
      await page.getByText(text('my_orders'), { exact: true }).click();
      await expect(page.getByText('12 km')).toBeVisible();
      const all = page.getByRole('button', { name: `${text('all')} (` });
      const count = Number((await all.innerText()).match(/\d+/)?.[0]);
      await all.click();
      await expect(page.getByText(category, { exact: true }).filter({ visible: true })).toHaveCount(count);
    });

    test('a broker finds requests on the map and in the list, and makes an offer', async ({
      page,
      local,
      server,
    }) => {
      await signInBeforeLoading(page, local, BROKER);
      await page.goto('/');
      await page.getByRole('tab', { name: text('services') }).click();
      await page.getByText(text('user_searches'), { exact: true }).click();
      await page
        .locator('.map-marker')
        .filter({ visible: true })
        .getByRole('button')
        .first()
        .dispatchEvent('click');
      const riyals = new RegExp(`\\d ${text('sar')}$`);
      const card = page.getByRole('button', { name: riyals }).filter({ visible: true });
      await expect(card).toHaveCount(1);
      await button(page, 'show_list').click();
      await expect(card).not.toHaveCount(1);
      await card.first().click();

      await button(page, 'make_offer').click();
      await button(page, 'agree').click();
      await page.getByRole('textbox', { name: text('hint_enter_message') }).fill('مرحبًا');
      await button(page, 'send').click();
      await expect(page.getByText('مرحبًا')).toBeVisible();
      expect(await server.requests('UsersSearches.approveAgreement')).toHaveLength(1);
    });
  });
}

test('the search map starts at the last position of the requests map', async ({ page }) => {
  const dragEast = async (by: number) => {
    // Drag above the markers, because a drag can't start on a marker.
    await page.mouse.move(10, 150);
    await page.mouse.down();
    await page.mouse.move(10 + by, 150, { steps: 5 });
    await page.mouse.up();
  };
  const readLongitude = async () => (await readLocalStorage(page, 'last_region'))?.longitude;

  await page.goto('/');
  await page.getByRole('tab', { name: text('services') }).click();
  await page.getByText(text('user_searches'), { exact: true }).click();
  await expect(page.locator('.map-marker').filter({ visible: true }).first()).toBeVisible();
  await expect(async () => {
    await dragEast(360);
    expect(await readLongitude()).toBeLessThan(46);
  }).toPass();
  const previousLongitude = await readLongitude();

  await page.goBack();
  await page.getByRole('tab', { name: text('search') }).click();
  await expect(page.getByText(text('error_no_ads_all'))).toBeVisible();
  await dragEast(20);
  await expect.poll(readLongitude).toBeLessThan(previousLongitude);
});

test('a request is sent with the location of its own map, even if a link has moved other maps meanwhile', async ({
  page,
  local,
  server,
}) => {
  const button = (key: TranslationKey) =>
    page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
  const longitude = async () => (await readLocalStorage(page, 'last_region'))?.longitude;
  const map = page.getByRole('region', { name: text('map') }).filter({ visible: true });
  const description = page.getByLabel(text('description')).filter({ visible: true });
  await signInBeforeLoading(page, local);
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  await page.getByText(text('my_orders'), { exact: true }).click();
  await button('new_order').first().click();
  await button('next').click();

  await map.hover({ position: { x: 300, y: 100 } });
  await page.mouse.down();
  await map.hover({ position: { x: 200, y: 100 } });
  await page.mouse.up();
  await button('next').click();
  await description.fill('12 km');
  const chosen = await longitude();
  await server.simulateEvent('link', { url: 'tarviksa://open_hash/daily_rent' });
  await expect.poll(longitude).not.toBe(chosen);

  await page.goBack();
  await expect(description).toHaveValue('12 km');
  // Open another link while the maps below are still moving.
  await server.simulateEvent('link', { url: 'tarviksa://open_hash/daily_rent' });
  await expect(map).toBeVisible();
  await page.goBack();
  await expect(description).toHaveValue('12 km');
  // The screen opened by this link redirects to another screen.
  await server.simulateEvent('link', { url: 'tarviksa://open_hash/open_request?search_id=1' });
  await expect(map).toBeVisible();
  await page.goBack();
  await expect(description).toHaveValue('12 km');

  await button('back').click();
  // Wait until the map has reported its position.
  await expect.poll(longitude).toBeCloseTo(chosen);
  await button('next').click();
  await button('submit').click();
  await expect(page.getByText(text('subscribed_success'))).toBeVisible();
  const [created] = await server.requests('User.createSearch');
  expect(created?.variables).toMatchObject({ location: { lng: expect.closeTo(chosen) } });
});

import type { Page } from '@playwright/test';
import { districts, getBounds } from '../local-server/market/places';
import { calendarArabicLocal } from '../ui-kit/calendar/locales';
import {
  expect,
  getListingSearches,
  priceMarkers,
  readLocalStorage,
  signInBeforeLoading,
  test,
  text,
  waitInPage,
} from './fixtures';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const searchButtonName = new RegExp(
  `^${text('search_button_text')} .*${text('search_button_count').split(' ')[1]}`,
);

const DAILY_CHALETS = 101;

async function openSearch(page: Page) {
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await button(page, text('search')).click();
}

test('the payment plan determines which price is filtered, and a reset clears all filters', async ({
  page,
  server,
}) => {
  await page.addInitScript(() => {
    localStorage.last_category ??= '1';
  });
  await openSearch(page);
  const where = async () => (await getListingSearches(server)).at(-1)?.whereInput;
  const apartments = { category: { eq: 1 }, published: { eq: 1 } };
  const anyPrice = { gte: 1, lte: 1000000000000 };

  await page.getByRole('radio', { name: 'سنوي' }).click();
  await button(page, 'دفع شهري').click();
  await page.getByRole('textbox', { name: 'السعر شهري - السعر الأعلى' }).fill('3000');
  await expect
    .poll(where)
    .toEqual({ ...apartments, rent_period: { eq: 3 }, price_12_payments: { gte: 1, lte: 36000 } });

  await page.getByRole('radio', { name: 'شهري' }).click();
  await expect(button(page, 'دفع شهري')).toBeHidden();
  await expect.poll(where).toEqual({ ...apartments, rent_period: { eq: 2 }, price: anyPrice });

  await button(page, text('reset_search')).click();
  await expect.poll(async () => (await where())?.category?.inar?.length).toBeGreaterThan(5);
  expect(Object.keys((await where()) ?? {})).toEqual(['category', 'published']);
  expect([
    await readLocalStorage(page, 'last_category'),
    await readLocalStorage(page, 'last_filters'),
  ]).toEqual([-1, null]);
});

test('choosing a place by name searches there, and the filters keep its name', async ({ page, server }) => {
  await openSearch(page);
  const getMiddleLongitude = async () => {
    const corners = (await getListingSearches(server)).at(-1)?.polygon ?? [];
    return corners.reduce((sum, { lng }) => sum + lng / corners.length, 0);
  };
  await button(page, text('question_choose_other_location')).click();
  await page.getByRole('button', { name: new RegExp(`^${text('district')}, `) }).click();
  await page.getByRole('textbox').last().fill('جدة');
  await button(page, text('district_not_found')).click();
  await page.getByRole('button', { name: new RegExp(`^${text('search_district')}`) }).click();
  await page.getByRole('textbox').last().fill('جدة');
  await button(page, 'جدة').click();
  await expect.poll(getMiddleLongitude).toBeCloseTo(39.2, 0);

  await button(page, text('ok')).click();
  await expect(button(page, `${text('address')}, جدة`)).toBeVisible();
  await button(page, searchButtonName).click();
  await expect(priceMarkers(page).first()).toBeVisible();
  expect(await getMiddleLongitude()).toBeCloseTo(39.2, 0);

  await page.getByRole('tab', { name: text('daily_rental') }).click();
  const getCategoryGroup = async () =>
    (await getListingSearches(server)).at(-1)?.whereInput.category?.inar ?? [];
  await expect.poll(getCategoryGroup).toContain(DAILY_CHALETS);
  expect(await getMiddleLongitude()).toBeCloseTo(39.2, 0);

  await page.getByRole('tab', { name: text('for_sale') }).click();
  await button(page, text('search')).click();
  await expect(button(page, `${text('address')}, جدة`)).toBeVisible();
  await button(page, text('reset_search')).click();
  await expect(button(page, `${text('address')}, جدة`)).toBeHidden();
});

test('search covers the chosen district, even if a part of the city is also chosen', async ({
  page,
  server,
}) => {
  const jarir = districts.find(({ ar }) => ar === 'جرير');
  await openSearch(page);
  await button(page, text('question_choose_other_location')).click();
  await page.getByRole('button', { name: new RegExp(`^${text('direction')}`) }).click();
  await page.getByText('شرق الرياض').click();
  await button(page, text('ok')).last().click();
  await page.getByRole('button', { name: new RegExp(`^${text('district')}, `) }).click();
  await page.getByRole('textbox').last().fill('جرير');
  // The list is filtered after a pause in typing.
  await waitInPage(page, 400);
  // The OK button stays disabled until the district's location is loaded.
  const releaseGetDistrictInfo = await server.hold('getDistrictInfo');
  await button(page, 'جرير').click();
  await expect(button(page, text('ok'))).toBeDisabled();
  await releaseGetDistrictInfo();
  await button(page, text('ok')).click();
  await expect(page.getByRole('button', { name: new RegExp(`^${text('address')}, .*جرير`) })).toBeVisible();

  const coversDistrict = async () => {
    const corners = (await getListingSearches(server)).at(-1)?.polygon ?? [];
    const { northEast, southWest } = getBounds(jarir ? [jarir] : []);
    const [lats, lngs] = [corners.map(({ lat }) => lat), corners.map(({ lng }) => lng)];
    return (
      Math.max(...lats) >= northEast.lat &&
      Math.min(...lats) <= southWest.lat &&
      Math.max(...lngs) >= northEast.lng &&
      Math.min(...lngs) <= southWest.lng
    );
  };
  await expect.poll(coversDistrict).toBe(true);
});

test('searching for a number finds an advertiser or a listing, and the number is remembered', async ({
  page,
  local,
}) => {
  const listing = [...local.world.listings.values()].find(({ published, status }) => published && !status);
  const numbers = page.getByRole('tab', { name: text('mobile_#') });
  const field = page.getByRole('textbox', { name: text('enter_id_or_phone_number') });
  await openSearch(page);
  await numbers.click();
  await field.fill('+966 500000002');
  await button(page, text('search')).last().click();
  await expect(page.getByText(local.world.findByPhone(500000002)?.name ?? '').first()).toBeVisible();

  await openSearch(page);
  await numbers.click();
  await expect(button(page, '966500000002')).toBeVisible();
  await field.fill('98999999');
  await button(page, text('search')).last().click();
  await expect(page.getByText(text('error_not_found')).first()).toBeVisible();
  await field.fill(String(listing?.id));
  await button(page, text('search')).last().click();
  await expect(page.getByText(text('listing_details')).first()).toBeVisible();
});

test('only signed-in users can search for a parcel', async ({ page, local }) => {
  await openSearch(page);
  await page.getByRole('tab', { name: text('parcel_plan_search') }).click();
  await expect(page.getByRole('textbox', { name: text('plan_no') })).toBeHidden();
  await expect(page.getByText(text('register')).first()).toBeVisible();

  await signInBeforeLoading(page, local);
  await openSearch(page);
  await page.getByRole('tab', { name: text('parcel_plan_search') }).click();
  await page.getByRole('textbox', { name: text('plan_no') }).fill('1');
  await page.getByRole('textbox', { name: text('parcel_no') }).fill('1');
  await button(page, text('search')).last().click();
  await expect(page.getByRole('alert', { name: text('error_check_field_value') })).toBeVisible();
});

test('daily rentals on the map can be filtered by dates and price', async ({ page, server }) => {
  const getDailyRentFilter = async () =>
    ((await getListingSearches(server)).at(-1) as { dailyRentingInput?: Record<string, unknown> })
      .dailyRentingInput;
  // Riyadh is UTC+3. Choose days in mid-month, because the calendar also shows days of the adjacent months.
  const today = new Date(Date.now() + 3 * 3600_000);
  const [from, to] = [10, 14].map((day) => Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + 1, day));
  const month = calendarArabicLocal.monthNames[(today.getUTCMonth() + 1) % 12];
  await page.goto('/');
  await page.getByRole('tab', { name: text('daily_rental') }).click();
  await page.getByRole('radio', { name: 'شاليه' }).click();
  await button(page, text('choose_booking_date')).click();
  await button(page, 'الشهر التالي').click();
  await page.getByRole('button', { name: `14 ${month}` }).click();
  await page.getByRole('button', { name: `10 ${month}` }).click();
  await button(page, text('ok')).click();
  await expect(button(page, /^10 - 14 /)).toBeVisible();
  await button(page, text('daily_rental_filters')).click();
  await page.getByRole('textbox', { name: /السعر الأعلى/ }).fill('900');
  await expect
    .poll(getDailyRentFilter)
    .toEqual({ availability: { eq: 1 }, day_date: { gte: from, lte: to }, range_price: { lte: 900 } });
  await button(page, text('reset_search')).click();
  await expect(button(page, text('choose_booking_date'))).toBeVisible();
  await expect.poll(getDailyRentFilter).toEqual({ availability: { eq: 1 } });
  await expect(page.getByRole('radio', { name: 'الكل' })).toHaveCount(1);
  await expect(page.getByRole('radio', { name: 'الكل' })).toBeChecked();
});

test('a category chosen in the list is scrolled into view on the map', async ({ page }) => {
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await button(page, text('show_list')).click();
  await button(page, text('search')).last().click();
  await button(page, /نوع العقار/)
    .last()
    .click();
  await page.getByText('مزرعة للبيع').last().click();
  await button(page, text('ok')).filter({ visible: true }).click();
  await button(page, searchButtonName).last().click();
  await button(page, text('show_map')).click();
  await expect(page.getByRole('radio', { name: 'مزرعة', exact: true })).toBeInViewport({ ratio: 1 });

  // The categories must keep the scroll position that the user has chosen.
  const all = page.getByRole('radio', { name: /^الكل/ });
  await all.scrollIntoViewIfNeeded();
  await button(page, text('show_list')).click();
  await button(page, text('show_map')).click();
  await waitInPage(page, 1000);
  await expect(all).toBeInViewport({ ratio: 1 });
});

import type { Page } from '@playwright/test';
import { boundsAround, districts } from '../local-server/market/places';
import { calendarArabicLocal } from '../ui-kit/calendar/locales';
import { expect, letPass, markers, readStorage, searches, signInBefore, test, text } from './fixtures';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const found = new RegExp(`^${text('search_button_text')} .*${text('search_button_count').split(' ')[1]}`);

const DAILY_CHALETS = 101;

async function openSearch(page: Page) {
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  await button(page, text('search')).click();
}

test('the payment plan decides which price is searched, and a reset forgets it all', async ({
  page,
  server,
}) => {
  await page.addInitScript(() => {
    localStorage.last_category ??= '1';
  });
  await openSearch(page);
  const where = async () => (await searches(server)).at(-1)?.whereInput;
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
  expect([await readStorage(page, 'last_category'), await readStorage(page, 'last_filters')]).toEqual([
    -1,
    null,
  ]);
});

test('a place found by its name is searched and stays named', async ({ page, server }) => {
  await openSearch(page);
  const middle = async () => {
    const corners = (await searches(server)).at(-1)?.polygon ?? [];
    return corners.reduce((sum, { lng }) => sum + lng / corners.length, 0);
  };
  await button(page, text('question_choose_other_location')).click();
  await page.getByRole('button', { name: new RegExp(`^${text('district')}, `) }).click();
  await page.getByRole('textbox').last().fill('جدة');
  await button(page, text('district_not_found')).click();
  await page.getByRole('button', { name: new RegExp(`^${text('search_district')}`) }).click();
  await page.getByRole('textbox').last().fill('جدة');
  await button(page, 'جدة').click();
  await expect.poll(middle).toBeCloseTo(39.2, 0);

  await button(page, text('ok')).click();
  await expect(button(page, `${text('address')}, جدة`)).toBeVisible();
  await button(page, found).click();
  await expect(markers(page).first()).toBeVisible();
  expect(await middle()).toBeCloseTo(39.2, 0);

  await page.getByRole('tab', { name: text('daily_rental') }).click();
  const group = async () => (await searches(server)).at(-1)?.whereInput.category?.inar ?? [];
  await expect.poll(group).toContain(DAILY_CHALETS);
  expect(await middle()).toBeCloseTo(39.2, 0);

  await page.getByRole('tab', { name: text('for_sale') }).click();
  await button(page, text('search')).click();
  await expect(button(page, `${text('address')}, جدة`)).toBeVisible();
  await button(page, text('reset_search')).click();
  await expect(button(page, `${text('address')}, جدة`)).toBeHidden();
});

test('a chosen district is searched, though its part of the city is chosen too', async ({ page, server }) => {
  const jarir = districts.find(({ ar }) => ar === 'جرير');
  await openSearch(page);
  await button(page, text('question_choose_other_location')).click();
  await page.getByRole('button', { name: new RegExp(`^${text('direction')}`) }).click();
  await page.getByText('شرق الرياض').click();
  await button(page, text('ok')).last().click();
  await page.getByRole('button', { name: new RegExp(`^${text('district')}, `) }).click();
  await page.getByRole('textbox').last().fill('جرير');
  // The list follows once the typing pauses.
  await letPass(page, 400);
  // Where it lies comes late: the confirmation waits for that.
  const locate = await server.hold('getDistrictInfo');
  await button(page, 'جرير').click();
  await expect(button(page, text('ok'))).toBeDisabled();
  await locate();
  await button(page, text('ok')).click();
  await expect(page.getByRole('button', { name: new RegExp(`^${text('address')}, .*جرير`) })).toBeVisible();

  const searchesAll = async () => {
    const corners = (await searches(server)).at(-1)?.polygon ?? [];
    const { northEast, southWest } = boundsAround(jarir ? [jarir] : []);
    const [lats, lngs] = [corners.map(({ lat }) => lat), corners.map(({ lng }) => lng)];
    return (
      Math.max(...lats) >= northEast.lat &&
      Math.min(...lats) <= southWest.lat &&
      Math.max(...lngs) >= northEast.lng &&
      Math.min(...lngs) <= southWest.lng
    );
  };
  await expect.poll(searchesAll).toBe(true);
});

test('a number finds its advertiser or its home, and is remembered', async ({ page, local }) => {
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

test('a parcel is looked up for members only', async ({ page, local }) => {
  await openSearch(page);
  await page.getByRole('tab', { name: text('parcel_plan_search') }).click();
  await expect(page.getByRole('textbox', { name: text('plan_no') })).toBeHidden();
  await expect(page.getByText(text('register')).first()).toBeVisible();

  await signInBefore(page, local);
  await openSearch(page);
  await page.getByRole('tab', { name: text('parcel_plan_search') }).click();
  await page.getByRole('textbox', { name: text('plan_no') }).fill('1');
  await page.getByRole('textbox', { name: text('parcel_no') }).fill('1');
  await button(page, text('search')).last().click();
  await expect(page.getByRole('alert', { name: text('error_check_field_value') })).toBeVisible();
});

test('nights are chosen on the map and searched with a price', async ({ page, server }) => {
  const daily = async () =>
    ((await searches(server)).at(-1) as { dailyRentingInput?: Record<string, unknown> }).dailyRentingInput;
  // Riyadh is three hours ahead, and the days of other months stand around those of this one.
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
    .poll(daily)
    .toEqual({ availability: { eq: 1 }, day_date: { gte: from, lte: to }, range_price: { lte: 900 } });
  await button(page, text('reset_search')).click();
  await expect(button(page, text('choose_booking_date'))).toBeVisible();
  await expect.poll(daily).toEqual({ availability: { eq: 1 } });
  await expect(page.getByRole('radio', { name: 'الكل' })).toHaveCount(1);
  await expect(page.getByRole('radio', { name: 'الكل' })).toBeChecked();
});

test('a category that was chosen above the list is in sight on the map', async ({ page }) => {
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  await button(page, text('show_list')).click();
  await button(page, text('search')).last().click();
  await button(page, /نوع العقار/)
    .last()
    .click();
  await page.getByText('مزرعة للبيع').last().click();
  await button(page, text('ok')).filter({ visible: true }).click();
  await button(page, found).last().click();
  await button(page, text('show_map')).click();
  await expect(page.getByRole('radio', { name: 'مزرعة', exact: true })).toBeInViewport({ ratio: 1 });

  // Where the user moves the strip to, it stays.
  const all = page.getByRole('radio', { name: /^الكل/ });
  await all.scrollIntoViewIfNeeded();
  await button(page, text('show_list')).click();
  await button(page, text('show_map')).click();
  await letPass(page, 1000);
  await expect(all).toBeInViewport({ ratio: 1 });
});

import type { Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { discounts } from '../local-server/answers/dailyRent/calendar';
import type { LocalServer } from '../local-server/server';
import { calendarArabicLocal, calendarEnglishLocal } from '../ui-kit/calendar/locales';
import { expect, signInBefore, test } from './fixtures';

const DAY = 86400000;
const NIGHTS = 8;
const PRICE = 100;

// Beyond the days that the sample data reserve.
const checkIn = (Math.floor(Date.now() / DAY) + 72) * DAY;
const checkOut = checkIn + NIGHTS * DAY;
const written = (time: number) => new Date(time).toISOString().slice(0, 10).replaceAll('-', '/');

function prepareUnit({ world }: LocalServer) {
  const owner = world.findByPhone(500000002);
  const unit = [...world.listings.values()].find(
    (one) => one.user_id === owner?.user_id && one.rent_period === 1 && one.daily_rentable,
  );
  if (!owner || !unit) throw new Error('The owner has no unit');
  unit.price = PRICE;
  discounts(world, unit.id).discount_daily_rentable_7_day = 10;
  return { owner, unit };
}

/** The client in one language, as that of a phone that has spoken it before. */
function speak(page: Page, lang: 'ar' | 'en') {
  const text = (key: TranslationKey) => translations[key][lang];
  const press = (key: TranslationKey) =>
    page
      .getByRole('button', { name: text(key), exact: true })
      .filter({ visible: true })
      .first()
      .click();
  async function pressDay(time: number) {
    const date = new Date(time);
    const { monthNames } = lang === 'ar' ? calendarArabicLocal : calendarEnglishLocal;
    const name = `${date.getUTCDate()} ${monthNames[date.getUTCMonth()]} ${date.getUTCFullYear()}`;
    const day = page.getByRole('button', { name });
    while (!(await day.isVisible())) {
      await page.getByRole('button', { name: lang === 'ar' ? 'الشهر التالي' : 'Next month' }).click();
    }
    await day.click();
  }
  const start = page.addInitScript(
    (value) => localStorage.setItem('last_language', JSON.stringify(value)),
    lang,
  );
  return { text, press, pressDay, start };
}

/** The newest booking of a list that the account page leads to. */
async function openFirst(page: Page, list: string, unitId: number) {
  await page.getByRole('button', { name: list }).filter({ visible: true }).first().click();
  await page
    .getByRole('tabpanel')
    .getByRole('button')
    .filter({ hasText: `${unitId}#` })
    .first()
    .click();
}

for (const [lang, timezoneId] of [
  ['ar', 'Asia/Riyadh'],
  ['en', 'America/New_York'],
] as const) {
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('a guest books nights with their discount, and the host finds the same days', async ({
      page,
      browser,
      local,
      server,
    }) => {
      const { owner, unit } = prepareUnit(local);
      const { person } = await signInBefore(page, local);
      person.points_balance = 5_000_000;
      const { text, press, pressDay, start } = speak(page, lang);
      await start;
      await page.goto('/');
      await page.getByRole('tab', { name: text('daily_rental') }).click();
      await press('choose_booking_date');
      await pressDay(checkIn);
      await pressDay(checkOut);
      await press('ok');

      await server.tell('link', { url: `tarviksa://ad/${unit.id}` });
      await press('reserve');
      await expect(page.getByText(text('DISCOUNT_FOR_ONE_WEEK_AND_MORE'))).toBeVisible();
      await expect(page.getByText(written(checkIn))).toBeVisible();
      await expect(page.getByText(written(checkOut))).toBeVisible();
      await press('pay_from_wallet');
      await press('confirm');
      await expect(page.getByText(text('payment_success_title'))).toBeVisible();
      await press('continue');

      await page.getByRole('tab', { name: text('my_profile') }).click();
      await openFirst(page, text('my_bookings'), unit.id);
      await expect(page.getByText(`0${owner.phone}`)).toBeVisible();
      await expect(page.getByText(written(checkIn)).filter({ visible: true })).toBeVisible();

      const office = await browser.newContext({ baseURL: local.url, timezoneId: 'Asia/Riyadh' });
      const hostPage = await office.newPage();
      await signInBefore(hostPage, local, owner.phone);
      await speak(hostPage, lang).start;
      await hostPage.goto('/');
      await hostPage.getByRole('tab', { name: text('my_profile') }).click();
      await openFirst(hostPage, text('reservation_logs'), unit.id);
      await expect(hostPage.getByText(`0${person.phone}`)).toBeVisible();
      await expect(hostPage.getByText(written(checkIn)).filter({ visible: true })).toBeVisible();
      await expect(hostPage.getByText(written(checkOut)).filter({ visible: true })).toBeVisible();
      await office.close();
    });
  });
}

import type { Browser, Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import type { LocalServer } from '../local-server/server';
import { calendarArabicLocal, calendarEnglishLocal } from '../ui-kit/calendar/locales';
import { expect, signInBeforeLoading, test } from './fixtures';

type Language = 'ar' | 'en';

const DAY = 86400000;
const THURSDAY = 4;
const NIGHTS = 8;

// Later than all days that are reserved in the sample data.
const checkIn = (Math.floor(Date.now() / DAY) + 72) * DAY;
const checkOut = checkIn + NIGHTS * DAY;
const holiday = checkIn + DAY;
const formatDate = (time: number) => new Date(time).toISOString().slice(0, 10).replaceAll('-', '/');

function prepareUnit({ world }: LocalServer) {
  const owner = world.findByPhone(500000002);
  const unit = [...world.listings.values()].find(
    (listing) => listing.user_id === owner?.user_id && listing.rent_period === 1 && listing.daily_rentable,
  );
  if (!owner || !unit) throw new Error('The owner has no daily rental');
  // The price per night becomes 100, and 130 from Thursday to Saturday.
  unit.price = 100;
  return { owner, unit };
}

/** Opens the client for a signed-in user. Returns helpers that find and press elements in this language. */
async function openClient(page: Page, local: LocalServer, lang: Language, phone: number) {
  const { person } = await signInBeforeLoading(page, local, phone);
  await page.addInitScript((value) => localStorage.setItem('last_language', JSON.stringify(value)), lang);
  await page.goto('/');

  const text = (key: TranslationKey) => translations[key][lang];
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const { monthNames } = lang === 'ar' ? calendarArabicLocal : calendarEnglishLocal;
  async function findDay(time: number) {
    const date = new Date(time);
    const name = `${date.getUTCDate()} ${monthNames[date.getUTCMonth()]} ${date.getUTCFullYear()}`;
    const day = button(new RegExp(`^${name}`));
    const next = button(lang === 'ar' ? 'الشهر التالي' : 'Next month');
    // Wait for the calendar. Otherwise, the loop below could skip the day's month.
    await expect(next).toBeVisible();
    while (!(await day.isVisible())) await next.click();
    return day;
  }
  return {
    person,
    text,
    press: (key: TranslationKey) => button(text(key)).first().click(),
    sees: (key: TranslationKey) => expect(button(text(key)).first()).toBeVisible(),
    findDay,
    pressDay: async (time: number) => (await findDay(time)).click(),
    openTab: (key: TranslationKey) => page.getByRole('tab', { name: text(key) }).click(),
    /** Opens the newest booking in one of the lists on the account screen. */
    async openBooking(list: TranslationKey, unitId: number) {
      await page
        .getByRole('button', { name: text(list) })
        .first()
        .click();
      const rows = page.getByRole('tabpanel').getByRole('button');
      await rows
        .filter({ hasText: `${unitId}#` })
        .first()
        .click();
    },
  };
}

async function payByNewCard(page: Page, text: (key: TranslationKey) => string) {
  const field = (key: TranslationKey) => page.getByRole('textbox', { name: text(key) });
  await page.getByRole('radio', { name: text('bank_card') }).click();
  await field('card_number').fill('4111111111111111');
  await field('expiration_date').fill('4001');
  await field('card_security_code').fill('123');
  await page
    .getByRole('dialog')
    .getByRole('button', { name: text('pay'), exact: true })
    .click();
}

async function openClientInNewBrowser(browser: Browser, local: LocalServer, lang: Language, phone: number) {
  const context = await browser.newContext({ baseURL: local.url, timezoneId: 'Asia/Riyadh' });
  const page = await context.newPage();
  return { page, ...(await openClient(page, local, lang, phone)) };
}

for (const [lang, timezoneId] of [
  ['ar', 'Asia/Riyadh'],
  ['en', 'America/New_York'],
] as const) {
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('a guest books with the prices and days that the host has set, and the host sees the booking', async ({
      page,
      browser,
      local,
      server,
    }) => {
      const { owner, unit } = prepareUnit(local);

      const host = await openClientInNewBrowser(browser, local, lang, owner.phone);
      const choose = async (option: TranslationKey) => {
        // Wait for the right screen. The previous one may also show a calendar until its response arrives.
        await host.sees('edit_price');
        await host.pressDay(holiday);
        // Search only in the dialog, because the screen below has buttons with the same names.
        await host.page
          .getByRole('dialog')
          .getByRole('button', { name: host.text(option), exact: true })
          .click();
      };
      await host.openTab('for_rent');
      await server.simulateEvent('link', { url: `tarviksa://ad/${unit.id}` });
      await choose('edit_price');
      const thursday = `${host.text('thursday')}, ${host.text('price_vat')}`;
      await host.page.getByRole('textbox', { name: thursday }).fill('300');
      const discount = host.page.getByRole('textbox', { name: host.text('DISCOUNT_FOR_ONE_WEEK_AND_MORE') });
      if (!(await discount.isVisible())) {
        await host.page.getByRole('switch', { name: host.text('add_discount') }).click();
      }
      await discount.fill('10');
      await host.press('save');
      await choose('reserved_days');
      await host.pressDay(checkOut);
      await host.pressDay(checkOut + DAY);
      await host.press('confirm');
      await choose('occasions_day_price');
      await host.pressDay(holiday);
      await host.page.getByRole('textbox', { name: host.text('new_price') }).fill('500');
      await host.press('save');
      await expect(await host.findDay(holiday)).toHaveAccessibleName(/500/);

      const guest = await openClient(page, local, lang, 500000001);
      await guest.openTab('daily_rental');
      await guest.press('choose_booking_date');
      await guest.pressDay(checkIn);
      await guest.pressDay(checkOut);
      await guest.press('ok');
      await server.simulateEvent('link', { url: `tarviksa://ad/${unit.id}` });
      await guest.press('reserve');

      const nights = Array.from({ length: NIGHTS }, (_, night) => checkIn + night * DAY);
      const total = nights.reduce((sum, night) => {
        const day = new Date(night).getUTCDay();
        if (night === holiday) return sum + 500;
        return sum + (day === THURSDAY ? 300 : day > THURSDAY ? 130 : 100);
      }, 0);
      const price = new RegExp(`^${Math.round(total * 0.9).toLocaleString('en')} `);
      await expect(page.getByText(guest.text('DISCOUNT_FOR_ONE_WEEK_AND_MORE'))).toBeVisible();
      await expect(page.getByText(price).filter({ visible: true })).toBeVisible();
      await expect(page.getByText(formatDate(checkIn))).toBeVisible();
      await guest.press('pay_from_wallet');
      await guest.press('topup');
      await page.getByRole('textbox').filter({ visible: true }).fill('2000');
      await guest.press('continue');
      await payByNewCard(page, guest.text);
      await guest.press('continue');
      await guest.press('pay_from_wallet');
      await guest.press('confirm');
      await guest.press('continue');
      await guest.openTab('my_profile');
      await guest.openBooking('my_bookings', unit.id);
      await expect(page.getByText(`0${owner.phone}`)).toBeVisible();
      await expect(page.getByText(formatDate(checkOut)).filter({ visible: true })).toBeVisible();

      await host.page.goto('/');
      await host.openTab('my_profile');
      await host.openBooking('reservation_logs', unit.id);
      await expect(host.page.getByText(`0${guest.person.phone}`)).toBeVisible();
      await expect(host.page.getByText(formatDate(checkIn)).filter({ visible: true })).toBeVisible();
      await expect(host.page.getByText(formatDate(checkOut)).filter({ visible: true })).toBeVisible();
      await host.page.context().close();
    });
  });
}

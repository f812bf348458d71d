import type { Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { findAccessibilityIssues } from './accessibility';
import { expect, signInBeforeLoading, test } from './fixtures';

/** The main screens, each with its link or with the buttons that lead there from the map. */
const screens: Record<string, Record<string, string | TranslationKey[]>> = {
  search: {
    map: [],
    filters: ['search'],
    'search by number': ['search', 'mobile_#'],
    'daily rent': ['daily_rental', 'choose_booking_date'],
    list: ['show_list'],
    listing: 'ad/5200017',
    project: 'red/2100',
    developer: 'developer/1',
  },
  services: {
    services: ['services'],
    financing: 'open_hash/financing',
    construction: 'open_hash/constructions',
    'rental contracts': 'open_hash/ejar_contracts',
    campaigns: 'open_hash/campaigns',
  },
  account: {
    conversations: ['chat'],
    account: ['my_profile'],
    favorites: ['my_profile', 'favorites'],
    profile: ['my_profile', 'update_profile'],
    password: ['my_profile', 'change_password'],
    'phone number': ['my_profile', 'change_phone'],
    bookings: ['my_profile', 'my_bookings'],
    'payout account': ['my_profile', 'financial_settings'],
  },
  payments: {
    wallet: ['my_profile', 'wallet'],
    'top-up': ['my_profile', 'wallet', 'topup'],
    checkout: ['my_profile', 'wallet', 'topup', 'continue'],
    payments: ['my_profile', 'payments'],
    'saved cards': ['my_profile', 'manage_cards'],
  },
  requests: {
    'own requests': ['my_profile', 'my_orders'],
    'new request': ['my_profile', 'my_orders', 'new_order'],
    'place of a request': ['my_profile', 'my_orders', 'new_order', 'next'],
    'other people’s requests': 'open_hash/requests',
    request: 'open_hash/open_request?search_id=8001',
    clients: ['my_profile', 'my_clients'],
    'new client': ['my_profile', 'my_clients', 'new_client'],
    tasks: ['my_profile', 'my_clients', 'tasks'],
  },
  adding: {
    'ad license': ['add', 'add_licensed_listing'],
    'license service': ['add', 'add_listing_by_tarvik'],
    deed: ['add', 'add_listing_by_tarvik', 'continue'],
  },
  'sign-in': {
    'sign-out': ['my_profile', 'logout'],
    'sign-in': ['my_profile'],
    registration: ['my_profile', 'register'],
    'forgotten password': ['my_profile', 'question_forgot_password'],
  },
};

async function press(page: Page, name: string) {
  const pressable = page
    .getByRole('button', { name })
    .or(page.getByRole('tab', { name }))
    .or(page.getByRole('link', { name }));
  await pressable.filter({ visible: true }).first().click();
}

for (const language of ['ar', 'en'] as const) {
  for (const [area, paths] of Object.entries(screens)) {
    test(`screens have no accessibility issues in ${language}: ${area}`, async ({ page, local }) => {
      await signInBeforeLoading(page, local);
      await page.addInitScript(
        (lang) => localStorage.setItem('last_language', JSON.stringify(lang)),
        language,
      );
      for (const [screen, path] of Object.entries(paths)) {
        await test.step(screen, async () => {
          await page.goto(typeof path === 'string' ? `/?link=tarviksa://${path}` : '/');
          if (typeof path === 'string') {
            await page.getByRole('button', { name: translations.back[language] }).first().waitFor();
          } else {
            await page.getByRole('tab', { name: translations.for_rent[language] }).waitFor();
            for (const key of path) await press(page, translations[key][language]);
          }
          expect.soft(await findAccessibilityIssues(page), screen).toEqual([]);
        });
      }
    });
  }
}

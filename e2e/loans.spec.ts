import type { Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import type { LocalServer } from '../local-server/server';
import { expect, signInBefore, test } from './fixtures';

const VILLA_FOR_SALE = 3;

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language].trim();
  const button = (page: Page, name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  const fill = (page: Page, key: TranslationKey, value: string) =>
    page
      .getByRole('textbox', { name: text(key), exact: true })
      .filter({ visible: true })
      .fill(value);

  /** Takes what the wheel stands on once these keys have moved it. */
  async function choose(page: Page, key: TranslationKey, ...keys: string[]) {
    await button(page, new RegExp(`^${text(key)}`)).click();
    const wheel = page.getByRole('slider').filter({ visible: true }).last();
    await wheel.focus();
    for (const name of keys) await wheel.press(name);
    await button(page, text('ok')).click();
    await expect(wheel).toBeHidden();
  }

  /** One of the services at the foot of a listing, which is drawn as far as it has been read. */
  async function openService(page: Page, local: LocalServer, key: TranslationKey) {
    const villa = [...local.world.listings.values()].find(({ category }) => category === VILLA_FOR_SALE);
    await page.goto(`/?link=tarviksa://ad/${villa?.id}`);
    const card = button(page, text(key));
    await page.mouse.move(180, 500);
    await expect(async () => {
      await page.mouse.wheel(0, 1200);
      await expect(card).toBeInViewport({ timeout: 500 });
    }).toPass();
    await card.click();
  }

  test.describe(language, () => {
    test.describe.configure({ timeout: 120_000 });

    test.beforeEach(async ({ page, local }) => {
      await signInBefore(page, local, 500000002);
      await page.addInitScript(
        (lang) => localStorage.setItem('last_language', JSON.stringify(lang)),
        language,
      );
    });

    test('from a villa for sale to a loan request at the bank', async ({ page, local, server }) => {
      await openService(page, local, 'aljazira');
      await button(page, text('submit')).click();
      await expect(page.getByText(text('field_error_required')).first()).toBeVisible();

      await choose(page, 'birth_date', ...Array.from({ length: 7 }, () => 'PageUp'));
      // Enter passes over the date, which is not typed.
      await page.getByRole('textbox', { name: text('phone'), exact: true }).press('Enter');
      await expect(page.getByRole('textbox', { name: text('id_number'), exact: true })).toBeFocused();
      await fill(page, 'id_number', '1044100002');
      await fill(page, 'salary', '15000');
      await choose(page, 'property_type');
      await fill(page, 'property_value', '1250000');
      await choose(page, 'city', 'ArrowDown');
      await fill(page, 'salary_bank_name', 'SNB');
      await button(page, text('submit')).click();

      await expect(page.getByText(text('loan_submit_success'))).toBeVisible();
      await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
      const orders = await server.requests('User.createLoan');
      expect(orders.map(({ variables }) => variables)).toMatchObject([
        { loan: { bank: 12, category: 3, city: 2, value: 1250000, preferable_time: text('morning') } },
      ]);
      await page.goBack();
      await expect(page.getByText(text('property_value'))).toHaveCount(0);
    });

    test('what a house of two floors costs, and a picture of it', async ({ page, local }) => {
      await openService(page, local, 'building_calculator_title');
      await button(page, text('building_cost')).click();
      await fill(page, 'building_calculator_input_land_area', '400');
      await page.getByRole('radio', { name: text('building_calculator_input_floors_two') }).click();
      await button(page, text('building_calculator_input_calculate')).click();
      await expect(page.getByText(text('building_calculator_surface_area'))).toBeVisible();
      for (const grade of ['normal', 'excellent', 'delux'] as const) {
        const name = text(`building_calculator_finishing_${grade}`);
        await expect(page.getByText(`(${name})`).first()).toBeAttached();
      }
      const download = page.waitForEvent('download');
      await button(page, text('building_calculator_share')).click();
      expect((await download).suggestedFilename()).toMatch(/png$/);
    });
  });
}

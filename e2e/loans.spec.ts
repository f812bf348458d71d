import { expect, signInBeforeLoading, test } from './fixtures';
import { createScreenActions } from './screenActions';

for (const language of ['ar', 'en'] as const) {
  const { text, button, fill, choose, openService } = createScreenActions(language);

  test.describe(language, () => {
    test.beforeEach(async ({ page, local }) => {
      await signInBeforeLoading(page, local, 500000002);
      await page.addInitScript(
        (lang) => localStorage.setItem('last_language', JSON.stringify(lang)),
        language,
      );
    });

    test('a user requests a bank loan for a villa', async ({ page, local, server }) => {
      await openService(page, local, 'aljazira');
      await button(page, text('submit')).click();
      await expect(button(page, new RegExp(`^${text('birth_date')}`))).toBeFocused();
      await expect(page.locator(':focus')).toHaveAccessibleDescription(text('field_error_required'));

      await choose(page, 'birth_date', ...Array.from({ length: 7 }, () => 'PageUp'));
      // Enter skips the date field, because the date is chosen, not typed.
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

    test('the building calculator shows the cost of a two-floor house and saves it as a picture', async ({
      page,
      local,
    }) => {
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

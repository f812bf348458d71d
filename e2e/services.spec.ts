import type { Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { cities } from '../local-server/market/places';
import { expect, signInBeforeLoading, test } from './fixtures';

const RIYADH = 21;
const OWNER = 500000002;
const SEARCHED = { latitude: 24.7, longitude: 46.7, latitudeDelta: 0.1, longitudeDelta: 0.1 };
const otherCity = cities.find(({ en }) => en === 'Jeddah');

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language];
  /** Finds a button on the topmost screen. */
  const button = (page: Page, name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  const press = (page: Page, key: TranslationKey) => button(page, text(key)).click();
  const fill = (page: Page, name: string, value: string) =>
    page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).fill(value);

  test.describe(language, () => {
    test.beforeEach(({ page }) =>
      page.addInitScript(
        (stored) => {
          for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, JSON.stringify(value));
        },
        { last_language: language, last_region: SEARCHED },
      ),
    );

    test('a user requests an appraisal from a villa’s screen, for a property in another city', async ({
      page,
      local,
      server,
    }) => {
      await signInBeforeLoading(page, local);
      const villa = [...local.world.listings.values()].find(
        ({ category, city_id }) => category === 3 && city_id === RIYADH,
      );
      await page.goto(`/?link=tarviksa://ad/${villa?.id}`);
      await page.mouse.move(195, 500);
      const appraisalButton = button(page, text('appraisal'));
      while (!(await appraisalButton.isVisible())) await page.mouse.wheel(0, 1000);
      await appraisalButton.click();
      await page.getByRole('button', { name: text('request_real_estate_appraisal_button') }).click();

      await press(page, 'next');
      await expect(page.getByText(text('field_error_required'))).toHaveCount(2);
      await fill(page, `${text('name')} *`, 'سارة');
      await fill(page, `${text('phone')} *`, '0512345678');
      await fill(page, `${text('hint_email')} *`, 'sara@example.com');
      await fill(page, `${text('appraisal_requester_location')} *`, 'الرياض');
      await press(page, 'next');
      await fill(page, `${text('directed_to')} *`, 'البنك');
      await fill(page, `${text('parcel_area')} (${text('m2')}) *`, '٦٠٠');
      await press(page, 'next');

      await press(page, 'search_other_place');
      await page
        .getByRole('button', { name: new RegExp(`^${text('city')}`) })
        .filter({ visible: true })
        .click();
      await button(page, otherCity?.[language] ?? '').click();
      await press(page, 'select');
      await press(page, 'next');

      await button(
        page,
        `${text('ejar_contract_attach_deed_image')} :, ${text('choose_pdf_or_image')}`,
      ).click();
      const chooser = page.waitForEvent('filechooser');
      await press(page, 'add_image_from_files');
      await (await chooser).setFiles('docs/screens.png');
      await expect(button(page, text('delete'))).toBeVisible();
      await press(page, 'next');
      await expect(page.getByText(text('appraisal_success_message'))).toBeVisible();
      await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();

      const [sent, ...more] = await server.requests('Requests.newAppraisal');
      expect(more).toEqual([]);
      expect(sent?.variables).toMatchObject({
        data: { city_id: otherCity?.id, property_area: 600, partner_id: 1, property_type: 'LAND' },
      });
    });

    test('an owner orders a virtual tour, pays for it and finds the payment', async ({
      page,
      local,
      server,
    }) => {
      const { person } = await signInBeforeLoading(page, local, OWNER);
      const home = [...local.world.listings.values()].find(
        ({ user_id, city_id, daily_rentable }) =>
          user_id === person.user_id && city_id === RIYADH && !daily_rentable,
      );
      await page.goto(`/?link=tarviksa://ad/${home?.id}`);
      await press(page, 'photography_services_button');
      await page.getByRole('radio', { name: text('photography_services_virtual_tour') }).click();
      await press(page, 'photography_services_request');
      await expect(page.getByRole('region', { name: text('map') }).last()).toBeVisible();
      // Move the map north and continue immediately.
      await page.mouse.move(195, 350);
      await page.mouse.down();
      await page.mouse.move(195, 550, { steps: 5 });
      await page.mouse.up();
      await press(page, 'next');
      await fill(page, `${text('land_area')} *`, '150');
      await expect(page.getByText(`225 ${text('sar')}`)).toBeVisible();
      await button(page, text('next')).dblclick();

      // Wait for the payment screen, because the previous screen has a button with the same name.
      await expect(page.getByRole('radio', { name: text('instant_pay') })).toBeVisible();
      await press(page, 'next');
      await page.getByRole('radio', { name: text('bank_card') }).click();
      await fill(page, text('card_number'), '4111111111111111');
      await fill(page, text('expiration_date'), '4001');
      await fill(page, text('card_security_code'), '737');
      await press(page, 'pay');
      await expect(page.getByText(text('payment_success_title'))).toBeVisible();
      await press(page, 'continue');
      const [order, ...more] = await server.requests('VirtualTours.create');
      expect(more).toEqual([]);
      const variables = order?.variables as { data: { location: { lat: number } } } | undefined;
      expect(variables?.data.location.lat).toBeGreaterThan((home?.location?.lat ?? 90) + 0.001);

      await page.getByRole('tab', { name: text('my_profile') }).click();
      await press(page, 'payments');
      const tour = language === 'ar' ? 'جولة افتراضية' : 'Virtual tour';
      await expect(page.getByText(tour).filter({ visible: true })).toBeVisible();
    });
  });
}

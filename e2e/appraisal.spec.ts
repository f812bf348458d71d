import { type TranslationKey, translations } from '../app/texts/table';
import { cities } from '../local-server/market/places';
import { expect, signInBefore, test } from './fixtures';

const city = cities.find(({ en }) => en === 'Jeddah');

for (const language of ['ar', 'en'] as const) {
  test(`an appraisal is asked for from a villa's page, for another city (${language})`, async ({
    page,
    local,
    server,
  }) => {
    const text = (key: TranslationKey) => translations[key][language];
    const press = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
    const fill = (name: string, value: string) =>
      page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).fill(value);

    await signInBefore(page, local);
    await page.addInitScript((lang) => localStorage.setItem('last_language', JSON.stringify(lang)), language);
    const villa = [...local.world.listings.values()].find(
      ({ category, city_id }) => category === 3 && city_id === 21,
    );
    await page.goto(`/?link=tarviksa://ad/${villa?.id}`);
    await page.mouse.move(195, 500);
    const offer = page.getByRole('button', { name: text('appraisal'), exact: true });
    while (!(await offer.isVisible())) await page.mouse.wheel(0, 1000);
    await offer.click();
    await page
      .getByRole('button', { name: text('request_real_estate_appraisal_button') })
      .filter({ visible: true })
      .click();

    await press(text('next'));
    await expect(page.getByText(text('field_error_required'))).toHaveCount(2);
    await fill(`${text('name')} *`, 'سارة');
    await fill(`${text('phone')} *`, '0512345678');
    await fill(`${text('hint_email')} *`, 'sara@example.com');
    await fill(`${text('appraisal_requester_location')} *`, 'الرياض');
    await press(text('next'));
    await fill(`${text('directed_to')} *`, 'البنك');
    await fill(`${text('parcel_area')} (${text('m2')}) *`, '٦٠٠');
    await press(text('next'));

    await press(text('search_other_place'));
    await page
      .getByRole('button', { name: new RegExp(`^${text('city')}`) })
      .filter({ visible: true })
      .click();
    await press(city?.[language] ?? '');
    await press(text('select'));
    await press(text('next'));

    const deed = `${text('ejar_contract_attach_deed_image')} :, ${text('choose_pdf_or_image')}`;
    await press(deed);
    const chooser = page.waitForEvent('filechooser');
    await press(text('add_image_from_files'));
    await (await chooser).setFiles('docs/screens.png');
    await expect(page.getByRole('button', { name: text('delete') })).toBeVisible();
    await press(text('next'));
    await expect(page.getByText(text('appraisal_success_message'))).toBeVisible();
    await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();

    const [sent, ...more] = await server.requests('Requests.newAppraisal');
    expect(more).toEqual([]);
    expect(sent?.variables).toMatchObject({
      data: { city_id: city?.id, property_area: 600, partner_id: 1, property_type: 'LAND' },
    });
    const left = await page.evaluate(() => Object.keys(localStorage).filter((key) => /appraisal/.test(key)));
    expect(left).toEqual([]);
  });
}

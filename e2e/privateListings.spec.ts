import { type TranslationKey, translations } from '../app/texts/table';
import { expect, signInBeforeLoading, test } from './fixtures';

const OWNER = 500000002;

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language];

  test(`an owner finds private listings and adds one (${language})`, async ({ page, local, server }) => {
    await page.addInitScript((lang) => localStorage.setItem('last_language', JSON.stringify(lang)), language);
    await signInBeforeLoading(page, local, OWNER);
    await page.goto('/');
    const button = (key: TranslationKey) =>
      page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
    await button('private_listings').click();
    const villa = { ar: 'فيلا للبيع', en: 'Villa for sale' }[language];
    await page.getByText(villa, { exact: true }).first().click();
    await expect(page.getByText(text('approximate_location'))).toBeAttached();
    await page.goBack();

    await button('add_private_listing').click();
    await button('next').click();
    await page.getByText(text('choose_category')).click();
    await page.getByRole('dialog').getByText(villa, { exact: true }).click();
    await button('ok').click();
    await page.getByLabel(text('deed_code')).fill('310000000001');
    await page.getByLabel(text('price'), { exact: true }).fill('3500000');
    await button('submit').click();
    await button('agree').click();
    await expect(page.getByText({ ar: 'شكرًا لك', en: 'Thank you' }[language])).toBeVisible();
    await expect(button('add_private_listing')).toBeVisible();
    expect(await server.requests('PrivateListing.submitPrivateListing')).toHaveLength(1);
  });
}

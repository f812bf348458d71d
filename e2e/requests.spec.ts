import type { Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { findCategory } from '../local-server/market/categories';
import { expect, signInBefore, test } from './fixtures';

const APARTMENTS_FOR_RENT = 1;

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language];
  const button = (page: Page, key: TranslationKey) =>
    page
      .getByRole('button', { name: text(key), exact: true })
      .filter({ visible: true })
      .first();

  test.describe(language, () => {
    test.describe.configure({ timeout: 120_000 });

    test.beforeEach(({ page }) =>
      page.addInitScript((lang) => localStorage.setItem('last_language', JSON.stringify(lang)), language),
    );

    test('a seeker leaves a request and sees what matches it', async ({ page, local, server }) => {
      await signInBefore(page, local);
      await page.goto('/');
      await page.getByRole('tab', { name: text('my_profile') }).click();
      await page.getByText(text('my_orders'), { exact: true }).click();
      await expect(page.getByText(text('no_alerts_msg'))).toBeVisible();

      await button(page, 'new_order').click();
      await page.getByRole('button', { name: text('category') }).click();
      const category = findCategory(APARTMENTS_FOR_RENT)?.[language] ?? '';
      await expect(page.getByText(category, { exact: true })).toBeVisible();
      await button(page, 'ok').click();
      await page.getByRole('radio', { name: '3', exact: true }).click();
      await button(page, 'next').click();

      const map = page.getByRole('region', { name: text('map') }).filter({ visible: true });
      await map.hover();
      await page.mouse.down();
      await map.hover({ position: { x: 260, y: 120 } });
      await page.mouse.up();
      await button(page, 'next').click();
      await page.getByLabel(text('description')).fill('12 km');
      await button(page, 'submit').click();
      await expect(page.getByText(text('subscribed_success'))).toBeVisible();
      const [created] = await server.requests('User.createSearch');
      expect(created?.variables).toMatchObject({ category: APARTMENTS_FOR_RENT, where: { beds: { eq: 3 } } });

      await page.getByRole('tab', { name: text('my_profile') }).click();
      await page.getByText(text('my_orders'), { exact: true }).click();
      await expect(page.getByText('12 km')).toBeVisible();
      const all = page.getByRole('button', { name: `${text('all')} (` });
      const count = Number((await all.innerText()).match(/\d+/)?.[0]);
      await all.click();
      await expect(page.getByText(category, { exact: true }).filter({ visible: true })).toHaveCount(count);
    });
  });
}

import type { Locator, Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { findProject, projects } from '../local-server/market/projects';
import { expect, signInBefore, swipe, test } from './fixtures';

const known = findProject(2100);
if (!known) throw new Error('The sample data lack the project');

const RIYADH = 21;

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language];
  const titleOf = ({ title, title_en }: typeof known) => (language === 'ar' ? title : title_en);
  const title = titleOf(known);
  const shown = (place: Locator) => place.filter({ visible: true }).first();
  const button = (page: Page, key: TranslationKey) =>
    shown(page.getByRole('button', { name: text(key), exact: true }));

  test.describe(language, () => {
    test.beforeEach(async ({ page, local }) => {
      await signInBefore(page, local);
      await page.addInitScript(
        (lang) => localStorage.setItem('last_language', JSON.stringify(lang)),
        language,
      );
      await page.goto('/');
      await page.getByRole('tab', { name: text('for_sale') }).click();
    });

    test('from a project on the map to a reserved unit', async ({ page, server }) => {
      const marker = page.locator('.map-marker').getByRole('button', { name: title });
      await marker.evaluate((element: HTMLElement) => element.click());
      await expect(page.getByText(`${known.homes.length} ${text('unit')}`, { exact: true })).toBeVisible();
      for (const heading of ['project_features', 'warranties_and_maintenance', 'nearby_landmarks'] as const) {
        await expect(page.getByText(text(heading), { exact: true })).toBeAttached();
      }
      await expect(button(page, 'developer_profile')).toBeVisible();

      // The wheel gets past the map in the page.
      await page.mouse.move(180, 300);
      await expect(async () => {
        await page.mouse.wheel(0, 400);
        await expect(button(page, 'filter')).toBeInViewport({ timeout: 300 });
      }).toPass();
      await button(page, 'filter').click();
      await page.getByRole('radio', { name: '4', exact: true }).first().click();
      await button(page, 'search').click();
      const large = known.homes.filter(({ beds }) => beds >= 4).map(({ code }) => code);
      const unit = (code?: string) => shown(page.getByText(String(code), { exact: true }));
      await unit(large[0]).click();
      await expect(page.getByText(text('about_project'))).toBeVisible();

      await swipe(page, { x: 330, y: 420 }, -200);
      await expect(unit(large[1])).toBeInViewport();
      await button(page, 'reserve_project_unit').click();
      await expect(page.getByText(text('information_sent_confirm'))).toBeVisible();
      expect(await server.requests('RealEstateProjectOperations.bookUnit')).toHaveLength(1);
    });

    test('from the listing list to all projects, and to all of one developer', async ({ page }) => {
      await button(page, 'show_list').click();
      const all = page.getByRole('link', { name: text('see_all_project') });
      await all.scrollIntoViewIfNeeded();
      await all.click();
      const last = projects.filter(({ cityId }) => cityId === RIYADH).at(-1) ?? known;
      const card = (project: typeof known) =>
        shown(page.getByRole('button', { name: new RegExp(titleOf(project)) }));
      // Projects of the map give way to those of the city a moment later.
      await expect(() => card(last).scrollIntoViewIfNeeded({ timeout: 2000 })).toPass();
      await card(known).click();

      await page.getByRole('button', { name: new RegExp(known.developer.name) }).click();
      // The first page of them, without those whose place nobody knows yet.
      const ofDeveloper = projects.filter(({ developer }) => developer === known.developer).slice(0, 15);
      const onMap = ofDeveloper.filter(({ location }) => location?.lat);
      await expect(page.locator('.map-marker').filter({ visible: true })).toHaveCount(onMap.length);
      await expect(button(page, 'call')).toBeEnabled();
    });
  });
}

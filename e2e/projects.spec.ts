import type { Locator, Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { findProject, projects } from '../local-server/market/projects';
import { expect, signInBeforeLoading, swipe, test } from './fixtures';

const sampleProject = findProject(2100);
if (!sampleProject) throw new Error('The sample data contain no such project');

const RIYADH = 21;

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language];
  const getTitle = ({ title, title_en }: typeof sampleProject) => (language === 'ar' ? title : title_en);
  const title = getTitle(sampleProject);
  const firstVisible = (place: Locator) => place.filter({ visible: true }).first();
  const button = (page: Page, key: TranslationKey) =>
    firstVisible(page.getByRole('button', { name: text(key), exact: true }));

  test.describe(language, () => {
    test.beforeEach(async ({ page, local }) => {
      await signInBeforeLoading(page, local);
      await page.addInitScript(
        (lang) => localStorage.setItem('last_language', JSON.stringify(lang)),
        language,
      );
      await page.goto('/');
      await page.getByRole('tab', { name: text('for_sale') }).click();
    });

    test('a user opens a project on the map and reserves a unit', async ({ page, server }) => {
      const marker = page.locator('.map-marker').getByRole('button', { name: title });
      await marker.evaluate((element: HTMLElement) => element.click());
      await expect(
        page.getByText(`${sampleProject.homes.length} ${text('unit')}`, { exact: true }),
      ).toBeVisible();
      for (const heading of ['project_features', 'warranties_and_maintenance', 'nearby_landmarks'] as const) {
        await expect(page.getByText(text(heading), { exact: true })).toBeAttached();
      }
      await expect(button(page, 'developer_profile')).toBeVisible();

      // Scroll until the filter is visible. The mouse wheel must also work over the embedded map.
      await page.mouse.move(180, 300);
      await expect(async () => {
        await page.mouse.wheel(0, 400);
        await expect(button(page, 'filter')).toBeInViewport({ timeout: 300 });
      }).toPass();
      await button(page, 'filter').click();
      await page.getByRole('radio', { name: '4', exact: true }).first().click();
      await button(page, 'search').click();
      const large = sampleProject.homes.filter(({ beds }) => beds >= 4).map(({ code }) => code);
      const unit = (code?: string) => firstVisible(page.getByText(String(code), { exact: true }));
      await unit(large[0]).click();
      await expect(page.getByText(text('about_project'))).toBeVisible();

      await swipe(page, { x: 330, y: 420 }, -200);
      await expect(unit(large[1])).toBeInViewport();
      await button(page, 'reserve_project_unit').click();
      await expect(page.getByText(text('information_sent_confirm'))).toBeVisible();
      expect(await server.requests('RealEstateProjectOperations.bookUnit')).toHaveLength(1);
    });

    test('a user opens all projects from the list, then all projects of one developer', async ({ page }) => {
      await button(page, 'show_list').click();
      const all = page.getByRole('link', { name: text('see_all_project') });
      await all.scrollIntoViewIfNeeded();
      await all.click();
      const last = projects.filter(({ cityId }) => cityId === RIYADH).at(-1) ?? sampleProject;
      const card = (project: typeof sampleProject) =>
        firstVisible(page.getByRole('button', { name: new RegExp(getTitle(project)) }));
      // The screen first shows the projects on the map, and then those of the whole city.
      await expect(() => card(last).scrollIntoViewIfNeeded({ timeout: 2000 })).toPass();
      await card(sampleProject).click();

      await page.getByRole('button', { name: new RegExp(sampleProject.developer.name) }).click();
      // The map shows the first 15 projects, except those without a location.
      const developerProjects = projects
        .filter(({ developer }) => developer === sampleProject.developer)
        .slice(0, 15);
      const onMap = developerProjects.filter(({ location }) => location?.lat);
      await expect(page.locator('.map-marker').filter({ visible: true })).toHaveCount(onMap.length);
      await expect(button(page, 'call')).toBeEnabled();
    });
  });
}

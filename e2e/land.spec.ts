import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { findDistrict } from '../local-server/market/places';
import { expect, readLocalStorage, signInBeforeLoading, test } from './fixtures';

/** Finds the labels that show the length of each side of the land. */
const sideLabels = (page: Page) => page.locator('.map-marker').filter({ hasText: /^\d+$/, visible: true });

const OLAYA = findDistrict(6);

/** Counts the pixels of a picture that have approximately this color. */
const countPixels = (page: Page, file: string, color: [number, number, number]) =>
  page.evaluate(
    async ({ data, color }) => {
      const picture = await createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob());
      const context = new OffscreenCanvas(picture.width, picture.height).getContext('2d');
      context?.drawImage(picture, 0, 0);
      const points = context?.getImageData(0, 0, picture.width, picture.height).data ?? [];
      let count = 0;
      for (let offset = 0; offset < points.length; offset += 4) {
        if (color.every((part, channel) => Math.abs(part - (points[offset + channel] ?? 0)) < 12)) count += 1;
      }
      return count;
    },
    { data: readFileSync(file, 'base64'), color },
  );

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language];

  test.describe(language, () => {
    test.beforeEach(async ({ page, local }) => {
      await signInBeforeLoading(page, local);
      await page.addInitScript((lang) => {
        localStorage.setItem('last_language', JSON.stringify(lang));
        // Start with the category "land for sale".
        localStorage.setItem('last_category', '2');
      }, language);
      await page.goto('/');
    });

    test('a user finds a parcel by its plan and saves its picture, and the map moves to the parcel', async ({
      page,
    }) => {
      const search = page.getByRole('button', { name: text('search'), exact: true });
      await search.click();
      await page.getByRole('tab', { name: text('parcel_plan_search') }).click();
      await page.getByLabel(text('plan_no')).fill('1006');
      await page.getByLabel(text('parcel_no')).fill('12');
      await search.last().click();

      await expect(page.getByText(String(OLAYA?.[language]), { exact: true }).last()).toBeVisible();
      await expect(page.getByText(/600\.00/)).toBeVisible();
      await expect(sideLabels(page)).toHaveCount(4);

      const download = page.waitForEvent('download');
      await page.getByRole('button', { name: text('share') }).click();
      const picture = await (await download).path();
      expect(await countPixels(page, picture, [0, 212, 160]), 'neighbours').toBeGreaterThan(500);
      expect(await countPixels(page, picture, [38, 39, 88]), 'lengths of sides').toBeGreaterThan(100);

      await page.getByRole('button', { name: text('search_again') }).click();
      await page.getByRole('button', { name: text('back') }).click();
      await expect(search).toBeVisible();
      await expect
        .poll(async () => (await readLocalStorage(page, 'last_region'))?.latitude)
        .toBeCloseTo(Number(OLAYA?.position.lat), 2);
    });

    test('a user measures land by marking its corners', async ({ page }) => {
      await page.getByRole('button', { name: text('land_area'), exact: true }).click();
      const add = page.getByRole('button', { name: text('add_point') }).last();
      await expect(add).toBeVisible();
      await expect(page.locator('canvas').filter({ visible: true })).toBeVisible();
      await add.click();
      await add.click();
      const first = page.locator('.map-marker').filter({ hasNotText: /\d/, visible: true }).first();
      const getPosition = async () => {
        const { x = 0, y = 0 } = (await first.boundingBox()) ?? {};
        return x + y;
      };
      for (const [x, y] of [
        [0, 100],
        [100, 0],
      ] as const) {
        const before = await getPosition();
        await page.mouse.move(150, 300);
        await page.mouse.down();
        await page.mouse.move(150 + x, 300 + y, { steps: 5 });
        await page.mouse.up();
        await expect.poll(getPosition).toBeGreaterThan(before + 50);
        await add.click();
      }
      await expect(sideLabels(page)).toHaveCount(3);
      await expect(page.getByText(text('total_area'))).toBeVisible();
      await page.getByRole('button', { name: text('undo') }).click();
      await expect(page.getByText(text('total_area'))).toBeHidden();
    });
  });
}

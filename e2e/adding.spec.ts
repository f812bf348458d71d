import type { Page } from '@playwright/test';
import type { TranslationKey } from '../app/texts/table';
import { expect, signInBefore, test, text } from './fixtures';

const button = (page: Page, key: TranslationKey) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const captions = (page: Page) => page.getByPlaceholder(text('enter_caption_here')).filter({ visible: true });

async function attach(page: Page, origin: string, names: string[]) {
  const files = names.map(async (name) => {
    const picture = await fetch(`${origin}/images/${name}.jpg`);
    return {
      name: `${name}.jpg`,
      mimeType: 'image/jpeg',
      buffer: Buffer.from(await picture.arrayBuffer()),
    };
  });
  await button(page, 'upload_image_or_video').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'upload_image').click();
  await (await chooser).setFiles(await Promise.all(files));
}

test('photos get captions and their order, and upload while the owner looks at other pages', async ({
  page,
  server,
  local,
}) => {
  await signInBefore(page, local, 500000002);
  await page.goto('/');
  await page.getByRole('tab', { name: text('add') }).click();
  await page.getByRole('button', { name: `${text('add_marketing_requests')},` }).click();
  await page.getByRole('radio', { name: 'شقة للإيجار', exact: true }).click();
  await button(page, 'next').click();

  const rooms = ['living-1', 'kitchen-1', 'bedroom-1'];
  for (const _ of rooms) await server.fail({ match: 'getUploadObjectSignedUrl', delay: 5000, once: true });
  await attach(page, local.url, rooms);
  await expect(captions(page)).toHaveCount(3);
  for (const [order, caption] of ['one', 'two', 'three'].entries()) {
    await captions(page).nth(order).fill(caption);
  }
  const pictures = () =>
    page.locator('img[src^="blob:"]').evaluateAll((found) => found.map((img) => img.getAttribute('src')));
  // The copies that are sent have taken the places of the chosen files.
  await expect(page.locator('img[src$="#image.jpg"]')).toHaveCount(3);
  const [first, second, third] = await pictures();
  await button(page, 'make_image_cover').nth(1).click();
  expect(await pictures()).toEqual([third, first, second]);

  await button(page, 'back').first().click();
  await expect(page.getByRole('radio', { name: 'شقة للإيجار', exact: true })).toBeChecked();
  await button(page, 'next').click();
  for (const [order, caption] of ['three', 'one', 'two'].entries()) {
    await expect(captions(page).nth(order)).toHaveValue(caption);
  }
  await expect(button(page, 'next')).toBeEnabled();

  await page.route('**/upload/*', (route) => route.fulfill({ status: 403 }));
  await attach(page, local.url, ['living-2']);
  await expect(page.getByText(text('upload_error'))).toBeVisible();
  await expect(captions(page)).toHaveCount(3);
  await button(page, 'next').click();
  await expect(page.getByRole('heading', { name: text('choose_location') })).toBeVisible();
});

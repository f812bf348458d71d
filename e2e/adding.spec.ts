import type { Page } from '@playwright/test';
import sharp from 'sharp';
import type { TranslationKey } from '../app/texts/table';
import { expect, markerWithPrice, signInBeforeLoading, startMapInDistrict, test, text } from './fixtures';

const button = (page: Page, key: TranslationKey) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const captions = (page: Page) => page.getByPlaceholder(text('enter_caption_here')).filter({ visible: true });

async function picture(origin: string, name: string) {
  const response = await fetch(`${origin}/images/${name}.jpg`);
  return { name: `${name}.jpg`, mimeType: 'image/jpeg', buffer: Buffer.from(await response.arrayBuffer()) };
}

/** Records a video of one second in the browser. */
async function recordVideo(page: Page): Promise<File> {
  const bytes = await page.evaluate(async () => {
    const canvas = document.createElement('canvas');
    const brush = canvas.getContext('2d');
    if (!brush) throw new Error('The canvas has no 2D context');
    // The browser only records a canvas that is part of the page.
    document.body.append(canvas);
    const recorder = new MediaRecorder(canvas.captureStream(10), { mimeType: 'video/mp4' });
    const recorded = new Promise<Blob>((resolve) => {
      recorder.ondataavailable = ({ data }) => resolve(data);
    });
    recorder.start();
    for (let shade = 0; shade < 10; shade += 1) {
      brush.fillStyle = `hsl(${shade * 30} 80% 50%)`;
      brush.fillRect(0, 0, 300, 150);
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    recorder.stop();
    canvas.remove();
    return [...new Uint8Array(await (await recorded).arrayBuffer())];
  });
  // On a busy machine, the recording may be empty. Try again.
  if (!bytes.length) return recordVideo(page);
  return { name: 'tour.mp4', mimeType: 'video/mp4', buffer: Buffer.from(bytes) };
}

type File = Awaited<ReturnType<typeof picture>>;

async function chooseFiles(page: Page, source: TranslationKey, files: File[]) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, source).click();
  await (await chooser).setFiles(files);
}

async function attachMedia(page: Page, kind: 'upload_image' | 'upload_video', files: File[]) {
  await button(page, 'upload_image_or_video').click();
  await chooseFiles(page, kind, files);
}

async function startListing(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: text('add') }).click();
  await page.getByRole('button', { name: `${text('add_marketing_requests')},` }).click();
  await page.getByRole('radio', { name: 'شقة للإيجار', exact: true }).click();
  await button(page, 'next').click();
}

/** Completes the form, starting at the step where the location is chosen. */
async function publishFromMap(page: Page) {
  await button(page, 'next').click();
  await button(page, 'yes').click();
  await button(page, 'next').click();
  await page.getByRole('textbox', { name: text('area') }).fill('120');
  await page.getByRole('textbox', { name: text('yearly_price') }).fill('30000');
  await page.getByRole('checkbox').filter({ visible: true }).click();
  await button(page, 'next').click();
  await button(page, 'publish_now').click();
}

test('photos get captions and a cover, and keep uploading while the owner is on another step', async ({
  page,
  local,
}) => {
  await signInBeforeLoading(page, local, 500000002);
  await startListing(page);

  const rooms = ['living-1', 'kitchen-1', 'bedroom-1'];
  let releaseUploads = () => {};
  const uploadsReleased = new Promise<void>((resolve) => {
    releaseUploads = resolve;
  });
  await page.route('**/upload/*', async (route) => {
    await uploadsReleased;
    await route.continue();
  });
  await attachMedia(page, 'upload_image', await Promise.all(rooms.map((room) => picture(local.url, room))));
  await expect(captions(page)).toHaveCount(3);
  for (const [order, caption] of ['one', 'two', 'three'].entries()) {
    await captions(page).nth(order).fill(caption);
  }
  const pictures = () =>
    page.locator('img[src^="blob:"]').evaluateAll((found) => found.map((img) => img.getAttribute('src')));
  // Wait until the copies to upload have replaced the chosen files.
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
  await expect(button(page, 'next')).toBeDisabled();
  releaseUploads();
  await expect(button(page, 'next')).toBeEnabled();

  await page.route('**/upload/*', (route) => route.fulfill({ status: 403 }));
  await attachMedia(page, 'upload_image', [await picture(local.url, 'living-2')]);
  await expect(page.getByText(text('upload_error'))).toBeVisible();
  await expect(captions(page)).toHaveCount(3);
  await button(page, 'next').click();
  await expect(page.getByRole('heading', { name: text('choose_location') })).toBeVisible();
});

test('a video is published with its listing and plays there, and a photo’s GPS data sets the location', async ({
  page,
  local,
}) => {
  const { person } = await signInBeforeLoading(page, local, 500000002);
  await startListing(page);
  await attachMedia(page, 'upload_video', [await recordVideo(page)]);
  const photo = await picture(local.url, 'villa-1');
  const place = {
    GPSLatitudeRef: 'N',
    GPSLatitude: '24/1 42/1 30/1',
    GPSLongitudeRef: 'E',
    GPSLongitude: '46/1 40/1 30/1',
  };
  const buffer = await sharp(photo.buffer).withExif({ IFD3: place }).jpeg().toBuffer();
  await chooseFiles(page, 'add_image_from_camera', [{ ...photo, buffer }]);
  await expect(captions(page)).toHaveCount(1);

  await button(page, 'next').click();
  await expect(page.getByText('الورود، الرياض')).toBeVisible();
  await publishFromMap(page);

  await button(page, 'listing_media').click();
  const [listing] = [...local.world.listings.values()]
    .filter(({ user_id }) => user_id === person.user_id)
    .slice(-1);
  const name = listing?.videos?.[0]?.video;
  expect(name).not.toContain('.');
  await page.getByRole('tab', { name: text('videos') }).click();
  await button(page, 'videos').click();
  const video = page.locator(`video[src$="/videos/${name}"]`);
  // Check `played`, because the video may have ended already.
  await expect.poll(() => video.evaluate(({ played }: HTMLVideoElement) => played.length)).toBe(1);
});

test('publishing and editing a listing immediately updates its screen, the map and the list', async ({
  page,
  local,
}) => {
  // This test has two parts: the second edits the listing that the first has published.
  test.slow();
  await startMapInDistrict(page);
  await signInBeforeLoading(page, local, 500000002);
  // Add an ad license to the listing. Without one, the map and the list show it only to brokers.
  await page.route('**/auth-graphql*', (route) => {
    const { variables, ...body } = route.request().postDataJSON();
    if (variables?.data) variables.data.ad_license_number = '7100000001';
    return route.continue({ postData: JSON.stringify({ ...body, variables }) });
  });
  await startListing(page);
  const rooms = ['living-1', 'kitchen-1', 'bedroom-1'];
  await attachMedia(page, 'upload_image', await Promise.all(rooms.map((name) => picture(local.url, name))));
  await expect(captions(page)).toHaveCount(3);
  await button(page, 'next').click();
  await publishFromMap(page);

  const expectListing = async (amount: string, photos: number) => {
    await expect(button(page, 'options')).toBeVisible();
    await expect(page.getByText(amount).filter({ visible: true }).first()).toBeVisible();
    await expect(page.getByText(String(photos), { exact: true }).first()).toBeVisible();
  };
  await expectListing('30,000', 3);
  await page.goBack();
  await expect(markerWithPrice(page, 30)).toBeVisible();

  await markerWithPrice(page, 30).click();
  await page.getByRole('button', { name: /30,000/ }).click();
  await button(page, 'options').click();
  await page.getByText(text('edit'), { exact: true }).filter({ visible: true }).click();
  await page.getByRole('tab', { name: text('listing'), exact: true }).click();
  await page.getByRole('textbox', { name: text('yearly_price') }).fill('33000');
  await page.getByRole('tab', { name: text('images'), exact: true }).click();
  await page.getByRole('button', { name: `${text('delete_image')} 2` }).click();
  await button(page, 'save').click();

  await expectListing('33,000', 2);
  await page.goBack();
  await expect(markerWithPrice(page, 33)).toBeVisible();
  await expect(markerWithPrice(page, 30)).toBeHidden();
  await button(page, 'show_list').click();
  await expect(page.getByText('33,000').filter({ visible: true })).toBeVisible();
});

import type { Page } from '@playwright/test';
import {
  expect,
  priceMarkers,
  readLocalStorage,
  signInBeforeLoading,
  swipe,
  test,
  text,
  waitInPage,
} from './fixtures';

const LISTING = 5200017;
const WITH_QUESTIONS = 5200026;

const visibleListingId = (page: Page) => page.getByText(/^52\d{5}$/).filter({ visible: true });
const button = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const open = (page: Page, id: number) => page.goto(`/?link=tarviksa://ad/${id}`);

// Clicks the marker's element directly, because another marker may cover it.
async function pressFirstMarker(page: Page) {
  await page.goto('/');
  await priceMarkers(page)
    .first()
    .evaluate((element: HTMLElement) => element.click());
}

test('a listing opened from the map is visible before its details load, and a swipe opens the next listing', async ({
  page,
  server,
}) => {
  await pressFirstMarker(page);
  const releaseGetListing = await server.hold('getListing');
  await page.getByRole('button', { name: /ريال/ }).click();
  await expect(visibleListingId(page)).toBeVisible();
  const first = await visibleListingId(page).textContent();

  // Swiping the photos changes the photo, not the listing.
  await swipe(page, { x: 60, y: 150 }, 280);
  await expect(visibleListingId(page)).toHaveText(String(first));

  await swipe(page, { x: 330, y: 600 }, -200);
  await expect(visibleListingId(page)).not.toHaveText(String(first));
  const second = await visibleListingId(page).textContent();
  // The details of the first listing arrive now and must not replace the second listing.
  const detailsResponse = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('getListing')),
  );
  await releaseGetListing();
  await (await detailsResponse).finished();
  await waitInPage(page, 200);
  await expect(visibleListingId(page)).toHaveText(String(second));
  expect(await server.requests('getListing')).toHaveLength(1);
});

test('a listing stays visible when its details fail to load, and the user can retry', async ({
  page,
  server,
}) => {
  await pressFirstMarker(page);
  await server.fail({ match: 'getListing', status: 500, once: true });
  await page.getByRole('button', { name: /ريال/ }).click();
  await button(page, 'retry').click();
  await expect(button(page, 'retry')).toBeHidden();
  await expect(visibleListingId(page)).toBeVisible();

  // A listing opened by a link has no data to show yet.
  await server.fail({ match: 'getListing', body: '<html>Sign in to the network', once: true });
  await open(page, LISTING);
  await button(page, 'retry').click();
  await expect(visibleListingId(page)).toHaveText(String(LISTING));
});

test('a click works even if the mouse moves slightly over text', async ({ page }) => {
  await page.goto('/');
  const tab = page.getByRole('tab', { name: text('services') });
  const word = await tab.getByText(text('services')).boundingBox();
  if (!word) throw new Error('The tab is not visible');
  const [x, y] = [word.x + word.width / 3, word.y + word.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 8, y);
  await page.mouse.up();
  await expect(tab).toHaveAttribute('aria-selected', 'true');
});

test('a swipe on the first screen does not leave the web page', async ({ page }) => {
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await swipe(page, { x: 60, y: 28 }, 280);
  // This wait fails if the browser has left the page.
  await waitInPage(page, 500);
  await expect(priceMarkers(page).first()).toBeVisible();
});

test('an unknown listing id shows an error and returns to the map', async ({ page }) => {
  await open(page, 4);
  await expect(page.getByText(text('error_not_found'))).toBeVisible();
  await expect(priceMarkers(page).first()).toBeVisible();
});

test('a listing keeps its title bar when the user leaves it while scrolling and comes back', async ({
  page,
}) => {
  await open(page, LISTING);
  await expect(visibleListingId(page)).toBeVisible();
  const titleBarPrice = page.getByText(/ريال/).first();
  await expect(titleBarPrice).not.toBeInViewport();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 1000);
  await expect(titleBarPrice).toBeInViewport();
  await page.mouse.wheel(0, 100);
  await button(page, 'favorites').click();
  await expect(button(page, 'login')).toBeVisible();
  // Wait until the browser has sent the last scroll event.
  await waitInPage(page, 200);
  await page.goBack();
  await expect(titleBarPrice).toBeInViewport();
});

test('a link replaces the open listing with its own', async ({ page, server }) => {
  await open(page, LISTING);
  await expect(visibleListingId(page)).toHaveText(String(LISTING));
  const other = LISTING + 6;
  await server.simulateEvent('link', { url: `tarviksa://ad/${other}` });
  await expect(visibleListingId(page)).toHaveText(String(other));
  // Only one listing screen is open, with the map below.
  await button(page, 'back').click();
  await expect(priceMarkers(page).first()).toBeVisible();
});

test('a guest who adds a favorite signs in first, and the favorite is kept after a restart', async ({
  page,
  server,
}) => {
  await open(page, LISTING);
  await button(page, 'favorites').click();
  await page.getByRole('textbox', { name: text('hint_phone') }).fill('0500000001');
  await page.getByRole('textbox', { name: text('hint_password') }).fill('seeker123');
  await button(page, 'login').click();
  await expect(visibleListingId(page)).toHaveText(String(LISTING));
  expect(await server.requests('createFav')).toEqual([]);

  await button(page, 'favorites').click();
  await expect(button(page, 'favorites')).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(() => readLocalStorage(page, 'favorites')).toHaveProperty(String(LISTING));
  await page.reload();
  await expect(button(page, 'favorites')).toHaveAttribute('aria-pressed', 'true');
});

test('WhatsApp opens in the current tab if new tabs are blocked, unless there is unsaved input', async ({
  page,
  local,
  server,
}) => {
  await signInBeforeLoading(page, local);
  await page.addInitScript(() => {
    window.open = () => null;
  });
  await page.route('https://wa.me/**', (route) => route.fulfill({ body: 'WhatsApp' }));
  await open(page, WITH_QUESTIONS);
  const releaseGetPhoneAsString = await server.hold('getPhoneAsString');
  await button(page, 'whatsapp').first().click();
  const question = page.getByPlaceholder(text('add_question_placeholder'));
  await question.fill('Is it free?');
  await releaseGetPhoneAsString();
  await waitInPage(page, 1000);
  await expect(question).toHaveValue('Is it free?');
  await button(page, 'whatsapp').first().click();
  await expect(page).toHaveURL(/^https:\/\/wa\.me\/966\d{9}\?text=/);
});

test('a reported listing is remembered on this device', async ({ page, server }) => {
  await open(page, LISTING);
  await button(page, 'report_ad').click();
  await page.getByRole('textbox', { name: text('hint_phone') }).fill('0500000001');
  await page.getByRole('textbox', { name: text('hint_password') }).fill('seeker123');
  await button(page, 'login').click();
  await button(page, 'report_ad').click();
  await button(page, 'yes').click();

  await page.getByRole('checkbox', { name: text('other') }).click();
  const reason = page.getByPlaceholder(text('report_reason'));
  await reason.fill('12345');
  await button(page, 'report_ad').last().click();
  expect(await server.requests('report')).toEqual([]);
  await reason.fill('123456');
  await button(page, 'report_ad').last().click();
  await expect(page.getByText(text('ad_reported'))).toBeVisible();
  await expect.poll(() => readLocalStorage(page, 'reported_listings')).toEqual([LISTING]);
});

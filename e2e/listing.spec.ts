import type { Page } from '@playwright/test';
import { expect, letPass, markers, readStorage, signInBefore, swipe, test, text } from './fixtures';

const LISTING = 5200017;
const WITH_QUESTIONS = 5200026;

const shownId = (page: Page) => page.getByText(/^52\d{5}$/).filter({ visible: true });
const button = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const open = (page: Page, id: number) => page.goto(`/?link=tarviksa://ad/${id}`);

// Markers may lie under one another, where a finger would press the upper one.
async function pressFirstMarker(page: Page) {
  await page.goto('/');
  await markers(page)
    .first()
    .evaluate((element: HTMLElement) => element.click());
}

test('a marker’s listing is there before its record, and a swipe leads to the next', async ({
  page,
  server,
}) => {
  await pressFirstMarker(page);
  const answer = await server.hold('getListing');
  await page.getByRole('button', { name: /ريال/ }).click();
  await expect(shownId(page)).toBeVisible();
  const first = await shownId(page).textContent();

  // Pictures move by themselves, in the reading direction.
  await swipe(page, { x: 60, y: 150 }, 280);
  await expect(shownId(page)).toHaveText(String(first));

  await swipe(page, { x: 330, y: 600 }, -200);
  await expect(shownId(page)).not.toHaveText(String(first));
  const second = await shownId(page).textContent();
  // The record of the first one comes now and changes nothing here.
  const record = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('getListing')),
  );
  await answer();
  await (await record).finished();
  await letPass(page, 200);
  await expect(shownId(page)).toHaveText(String(second));
  expect(await server.requests('getListing')).toHaveLength(1);
});

test('what can be read of a listing stays when its record fails, and the rest is asked for again', async ({
  page,
  server,
}) => {
  await pressFirstMarker(page);
  await server.fail({ match: 'getListing', status: 500, once: true });
  await page.getByRole('button', { name: /ريال/ }).click();
  await button(page, 'retry').click();
  await expect(button(page, 'retry')).toBeHidden();
  await expect(shownId(page)).toBeVisible();

  // Opened by its number there is nothing to read yet.
  await server.fail({ match: 'getListing', body: '<html>Sign in to the network', once: true });
  await open(page, LISTING);
  await button(page, 'retry').click();
  await expect(shownId(page)).toHaveText(String(LISTING));
});

test('a press counts though the mouse trembles over a letter', async ({ page }) => {
  await page.goto('/');
  const tab = page.getByRole('tab', { name: text('services') });
  const word = await tab.getByText(text('services')).boundingBox();
  if (!word) throw new Error('Nothing to press');
  const [x, y] = [word.x + word.width / 3, word.y + word.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 8, y);
  await page.mouse.up();
  await expect(tab).toHaveAttribute('aria-selected', 'true');
});

test('a swipe that moves nothing does not leave the page', async ({ page }) => {
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  await swipe(page, { x: 60, y: 28 }, 280);
  // It ends with the page that is left.
  await letPass(page, 500);
  await expect(markers(page).first()).toBeVisible();
});

test('an unknown number says so and leads back to the map', async ({ page }) => {
  await open(page, 4);
  await expect(page.getByText(text('error_not_found'))).toBeVisible();
  await expect(markers(page).first()).toBeVisible();
});

test('a page that is left while it still scrolls keeps its title bar', async ({ page }) => {
  await open(page, LISTING);
  await expect(shownId(page)).toBeVisible();
  const titleBarPrice = page.getByText(/ريال/).first();
  await expect(titleBarPrice).not.toBeInViewport();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 1000);
  await expect(titleBarPrice).toBeInViewport();
  await page.mouse.wheel(0, 100);
  await button(page, 'favorites').click();
  await expect(button(page, 'login')).toBeVisible();
  // Longer than a browser waits with the last event of a scroll.
  await letPass(page, 200);
  await page.goBack();
  await expect(titleBarPrice).toBeInViewport();
});

test('a link leads the open page to the listing that it names', async ({ page, server }) => {
  await open(page, LISTING);
  await expect(shownId(page)).toHaveText(String(LISTING));
  const other = LISTING + 6;
  await server.tell('link', { url: `tarviksa://ad/${other}` });
  await expect(shownId(page)).toHaveText(String(other));
  // One page, with the map under it.
  await button(page, 'back').click();
  await expect(markers(page).first()).toBeVisible();
});

test('a guest’s heart leads to the login and back, and is still marked after a restart', async ({
  page,
  server,
}) => {
  await open(page, LISTING);
  await button(page, 'favorites').click();
  await page.getByRole('textbox', { name: text('hint_phone') }).fill('0500000001');
  await page.getByRole('textbox', { name: text('hint_password') }).fill('seeker123');
  await button(page, 'login').click();
  await expect(shownId(page)).toHaveText(String(LISTING));
  expect(await server.requests('createFav')).toEqual([]);

  await button(page, 'favorites').click();
  await expect(button(page, 'favorites')).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(() => readStorage(page, 'favorites')).toHaveProperty(String(LISTING));
  await page.reload();
  await expect(button(page, 'favorites')).toHaveAttribute('aria-pressed', 'true');
});

test('the advertiser’s WhatsApp takes this tab where no other opens, but from nobody who types', async ({
  page,
  local,
  server,
}) => {
  await signInBefore(page, local);
  await page.addInitScript(() => {
    window.open = () => null;
  });
  await page.route('https://wa.me/**', (route) => route.fulfill({ body: 'WhatsApp' }));
  await open(page, WITH_QUESTIONS);
  const answer = await server.hold('getPhoneAsString');
  await button(page, 'whatsapp').first().click();
  const question = page.getByPlaceholder(text('add_question_placeholder'));
  await question.fill('Is it free?');
  await answer();
  await letPass(page, 1000);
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
  await expect.poll(() => readStorage(page, 'reported_listings')).toEqual([LISTING]);
});

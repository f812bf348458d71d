import type { Browser, Page } from '@playwright/test';
import { getMedian, openClientMap, wait } from './measure';

const OPENINGS = 5;
const STEPS = 6;

interface DisplayTimes {
  details: number;
  picture: number;
}

declare global {
  /** The listing id and photo shown before, and the time at which the finger left the screen. */
  var before: { id?: string; picture?: string; released: number };
}

function recordFingerReleases() {
  globalThis.before = { released: 0 };
  const recordTime = () => {
    globalThis.before.released = performance.now();
  };
  for (const type of ['click', 'touchend']) addEventListener(type, recordTime, { capture: true });
}

// Measures the milliseconds until the id and photo of another listing are visible.
const measureUntilShown = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<DisplayTimes>((resolve) => {
        const { before } = globalThis;
        const shown: Partial<DisplayTimes> = {};
        const isInView = (element: Element) => {
          const { top, left, width } = element.getBoundingClientRect();
          return width > 0 && top < innerHeight && left > -width / 2 && left < innerWidth / 2;
        };
        const findId = () =>
          [...document.querySelectorAll('div[dir]')].find(
            (element) => /^52\d{5}$/.test(element.textContent ?? '') && element.getClientRects().length,
          )?.textContent;
        const findPicture = () =>
          [...document.images].find(
            (image) =>
              image.width > innerWidth * 0.9 && image.complete && image.naturalWidth && isInView(image),
          )?.src;
        const check = () => {
          const id = findId();
          const picture = findPicture();
          if (id && id !== before.id) shown.details ??= performance.now() - before.released;
          if (picture && picture !== before.picture) shown.picture ??= performance.now() - before.released;
          if (shown.details === undefined || shown.picture === undefined) {
            return void requestAnimationFrame(check);
          }
          Object.assign(before, { id, picture });
          resolve(shown as DisplayTimes);
        };
        check();
      }),
  );

const getMedians = (shown: DisplayTimes[]): DisplayTimes => ({
  details: getMedian(shown.map(({ details }) => details)),
  picture: getMedian(shown.map(({ picture }) => picture)),
});

async function openListing(browser: Browser, url: string) {
  const { context, page } = await openClientMap(browser, url, recordFingerReleases);
  await page
    .locator('.map-marker button')
    .filter({ hasText: /\d/ })
    .first()
    .evaluate((marker: HTMLElement) => marker.click());
  await page.getByRole('button', { name: /ريال/ }).click();
  return { context, page, opened: await measureUntilShown(page) };
}

export async function measureListingScreen(browser: Browser, url: string) {
  const openings: DisplayTimes[] = [];
  for (let opening = 0; opening < OPENINGS; opening += 1) {
    const { context, opened } = await openListing(browser, url);
    await context.close();
    openings.push(opened);
  }

  const { context, page } = await openListing(browser, url);
  const finger = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 600 }] });
  const steps: DisplayTimes[] = [];
  for (let step = 0; step < STEPS; step += 1) {
    await wait(1000);
    await touch('touchStart', 330);
    for (let x = 310; x >= 130; x -= 20) await touch('touchMove', x);
    await touch('touchEnd');
    steps.push(await measureUntilShown(page));
  }
  await context.close();
  return { opened: getMedians(openings), stepped: getMedians(steps) };
}

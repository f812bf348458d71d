import type { Browser, Page } from '@playwright/test';
import { median, openMap, wait } from './measure';

const OPENINGS = 5;
const STEPS = 6;

interface Shown {
  details: number;
  picture: number;
}

declare global {
  /** What the page showed before, and when the finger left the screen. */
  var before: { id?: string; picture?: string; released: number };
}

function watchFingers() {
  globalThis.before = { released: 0 };
  const note = () => {
    globalThis.before.released = performance.now();
  };
  for (const type of ['click', 'touchend']) addEventListener(type, note, { capture: true });
}

// Milliseconds until another listing's number and picture stand on the screen.
const untilShown = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<Shown>((resolve) => {
        const { before } = globalThis;
        const shown: Partial<Shown> = {};
        const isSeen = (element: Element) => {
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
              image.width > innerWidth * 0.9 && image.complete && image.naturalWidth && isSeen(image),
          )?.src;
        const look = () => {
          const id = findId();
          const picture = findPicture();
          if (id && id !== before.id) shown.details ??= performance.now() - before.released;
          if (picture && picture !== before.picture) shown.picture ??= performance.now() - before.released;
          if (shown.details === undefined || shown.picture === undefined) {
            return void requestAnimationFrame(look);
          }
          Object.assign(before, { id, picture });
          resolve(shown as Shown);
        };
        look();
      }),
  );

const medians = (shown: Shown[]): Shown => ({
  details: median(shown.map(({ details }) => details)),
  picture: median(shown.map(({ picture }) => picture)),
});

async function openListing(browser: Browser, url: string) {
  const { context, page } = await openMap(browser, url, watchFingers);
  await page
    .locator('.map-marker button')
    .filter({ hasText: /\d/ })
    .first()
    .evaluate((marker: HTMLElement) => marker.click());
  await page.getByRole('button', { name: /ريال/ }).click();
  return { context, page, opened: await untilShown(page) };
}

export async function measureListing(browser: Browser, url: string) {
  const openings: Shown[] = [];
  for (let opening = 0; opening < OPENINGS; opening += 1) {
    const { context, opened } = await openListing(browser, url);
    await context.close();
    openings.push(opened);
  }

  const { context, page } = await openListing(browser, url);
  const finger = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 600 }] });
  const steps: Shown[] = [];
  for (let step = 0; step < STEPS; step += 1) {
    await wait(1000);
    await touch('touchStart', 330);
    for (let x = 310; x >= 130; x -= 20) await touch('touchMove', x);
    await touch('touchEnd');
    steps.push(await untilShown(page));
  }
  await context.close();
  return { opened: medians(openings), stepped: medians(steps) };
}

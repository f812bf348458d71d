import type { Browser, BrowserContext, CDPSession, Page } from '@playwright/test';

export const getMedian = (values: number[]) => {
  const sorted = [...values].sort((first, second) => first - second);
  const middle = Math.floor(sorted.length / 2);
  return sorted.length % 2 ? (sorted[middle] ?? 0) : ((sorted[middle - 1] ?? 0) + (sorted[middle] ?? 0)) / 2;
};

export const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

declare global {
  /** Time at which the first price marker was painted, in milliseconds since navigation started. */
  var firstMarker: number | undefined;
  /** Timestamps of all frames during a measurement. */
  var frameTimes: number[] | undefined;
}

// Runs in the browser, both in the client and in the minimal page.
function watchFirstMarker() {
  const hasPrice = (marker: Element) =>
    /\d/.test(marker.textContent ?? '') &&
    marker.clientWidth > 0 &&
    getComputedStyle(marker).visibility === 'visible';
  const check = () => {
    if ([...document.querySelectorAll('.map-marker button, .maplibregl-marker')].some(hasPrice)) {
      // The next task runs after the frame is painted.
      setTimeout(() => {
        globalThis.firstMarker = performance.now();
      });
    } else requestAnimationFrame(check);
  };
  requestAnimationFrame(check);
}

/** Opens an empty page with the size of a phone and without any stored data. */
export async function openPhonePage(browser: Browser): Promise<{ context: BrowserContext; page: Page }> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    geolocation: { latitude: 24.7136, longitude: 46.6753 },
    permissions: ['geolocation'],
  });
  const page = await context.newPage();
  // The script runner adds calls of `__name` to all functions. Functions that run in the page need it there
  // too.
  await page.addInitScript('globalThis.__name = (marked) => marked');
  await page.addInitScript(watchFirstMarker);
  return { context, page };
}

export async function waitForFirstMarker(page: Page) {
  const handle = await page.waitForFunction(() => globalThis.firstMarker);
  return Number(await handle.jsonValue());
}

/** Opens the client and waits until its map is loaded. `watch` runs in the page before the client starts. */
export async function openClientMap(browser: Browser, url: string, watch?: () => void) {
  const phone = await openPhonePage(browser);
  const { page } = phone;
  if (watch) await page.addInitScript(watch);
  await page.goto(url);
  await waitForFirstMarker(page);
  await page.locator('canvas').waitFor();
  await wait(1000);
  return phone;
}

/** Runs an action and returns the duration of each frame during the action. */
export async function measureFrames(page: Page, action: () => Promise<void>) {
  await page.evaluate(() => {
    globalThis.frameTimes = [];
    const next = (time: number) => {
      globalThis.frameTimes?.push(time);
      if (globalThis.frameTimes) requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  });
  await action();
  const times = await page.evaluate(() => {
    const frames = globalThis.frameTimes ?? [];
    globalThis.frameTimes = undefined;
    return frames;
  });
  return times.slice(1).map((time, index) => time - (times[index] ?? 0));
}

export async function measureMemory(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize / 1e6;
}

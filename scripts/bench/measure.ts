import type { Browser, BrowserContext, CDPSession, Page } from '@playwright/test';

export const median = (values: number[]) => {
  const sorted = [...values].sort((one, other) => one - other);
  const middle = Math.floor(sorted.length / 2);
  return sorted.length % 2 ? (sorted[middle] ?? 0) : ((sorted[middle - 1] ?? 0) + (sorted[middle] ?? 0)) / 2;
};

export const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

declare global {
  /** When the first marker with a price was painted, in milliseconds since the page was asked for. */
  var firstMarker: number | undefined;
  /** The times of all frames while a measurement runs. */
  var frameTimes: number[] | undefined;
}

// Runs in both pages: the client's and the bare one.
function watchFirstMarker() {
  const hasPrice = (marker: Element) =>
    /\d/.test(marker.textContent ?? '') &&
    marker.clientWidth > 0 &&
    getComputedStyle(marker).visibility === 'visible';
  const look = () => {
    if ([...document.querySelectorAll('.map-marker button, .maplibregl-marker')].some(hasPrice)) {
      // The frame is painted before the next task.
      setTimeout(() => {
        globalThis.firstMarker = performance.now();
      });
    } else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

/** A phone that has never seen the client. */
export async function openPhone(browser: Browser): Promise<{ context: BrowserContext; page: Page }> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    geolocation: { latitude: 24.7136, longitude: 46.6753 },
    permissions: ['geolocation'],
  });
  const page = await context.newPage();
  // The runner of these scripts marks functions with their names, in those sent to the page too.
  await page.addInitScript('globalThis.__name = (marked) => marked');
  await page.addInitScript(watchFirstMarker);
  return { context, page };
}

export async function timeOfFirstMarker(page: Page) {
  const handle = await page.waitForFunction(() => globalThis.firstMarker);
  return Number(await handle.jsonValue());
}

/** A phone that shows the client's map and has come to rest. `watch` runs in the page from its start. */
export async function openMap(browser: Browser, url: string, watch?: () => void) {
  const phone = await openPhone(browser);
  const { page } = phone;
  if (watch) await page.addInitScript(watch);
  await page.goto(url);
  await timeOfFirstMarker(page);
  await page.locator('canvas').waitFor();
  await wait(1000);
  return phone;
}

/** The frames' lengths while something happens. */
export async function watchFrames(page: Page, action: () => Promise<void>) {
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
    const seen = globalThis.frameTimes ?? [];
    globalThis.frameTimes = undefined;
    return seen;
  });
  return times.slice(1).map((time, index) => time - (times[index] ?? 0));
}

export async function usedMemory(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize / 1e6;
}

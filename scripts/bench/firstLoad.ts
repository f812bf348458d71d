import type { Page } from '@playwright/test';

/** Maximum size of the first load, in kilobytes. */
export const FIRST_LOAD_LIMIT = 600;

/** Measures the compressed scripts of the first load, in kilobytes. */
export async function measureFirstLoad(page: Page, url: string) {
  // Ignore long timers. The client uses one to prefetch other screens, which must not be counted here.
  await page.addInitScript(() => {
    const originalSetTimeout = setTimeout;
    const skipLongTimers = (run: () => void, delay = 0) =>
      delay < 5000 ? originalSetTimeout(run, delay) : 0;
    Object.assign(globalThis, { setTimeout: skipLongTimers });
  });
  await page.goto(url);
  await page.locator('canvas').waitFor();
  const sizes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .map((entry) => (entry as PerformanceResourceTiming).encodedBodySize),
  );
  return Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1000);
}

import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import savedSizes from './firstLoad.json';

type Sizes = Record<string, number>;

/** Maximum size of the first load, in kilobytes. */
export const FIRST_LOAD_LIMIT = 600;

const toKilobytes = (bytes: number) => Math.round(bytes / 1000);

const readFiles = (page: Page): Promise<[string, number][]> =>
  page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .map((entry) => [entry.name, (entry as PerformanceResourceTiming).encodedBodySize]),
  );

/** Measures the compressed scripts of the first load, in kilobytes: in total, and by package and folder. */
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
  const files = await readFiles(page);
  const start: Sizes = await page.evaluate(async () => (await fetch('/start.json')).json());
  const others = files
    .map(([address, size]) => [address.replace(/.*\/|-[0-9a-f]+\.js$/g, ''), size] as const)
    .filter(([name]) => name !== 'index');
  const parts = [...Object.entries(start), ...others].map(
    ([name, size]) => [name, toKilobytes(size)] as const,
  );
  return {
    total: toKilobytes(files.reduce((sum, [, size]) => sum + size, 0)),
    parts: Object.fromEntries(parts.filter(([, size]) => size)),
  };
}

/** Lists the parts that are larger than in `firstLoad.json`, largest growth first. */
export const describeGrowth = (parts: Sizes) =>
  Object.entries(parts)
    .map(([name, size]) => ({ name, growth: size - ((savedSizes as Sizes)[name] ?? 0) }))
    .filter(({ growth }) => growth > 0)
    .sort((first, second) => second.growth - first.growth)
    .map(({ name, growth }) => `${name} +${growth} KB`)
    .join(', ');

/** Saves the sizes to `firstLoad.json`, for comparison in later runs. */
export const saveFirstLoadSizes = (parts: Sizes) =>
  writeFileSync(join(__dirname, 'firstLoad.json'), `${JSON.stringify(parts, null, 2)}\n`);

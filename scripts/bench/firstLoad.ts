import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import noted from './firstLoad.json';

type Sizes = Record<string, number>;

/** In kilobytes. */
export const FIRST_LOAD_LIMIT = 600;

const inKilobytes = (bytes: number) => Math.round(bytes / 1000);

const readFiles = (page: Page): Promise<[string, number][]> =>
  page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .map((entry) => [entry.name, (entry as PerformanceResourceTiming).encodedBodySize]),
  );

/** The compressed scripts that the client starts with, in kilobytes: all, by package, by folder. */
export async function readFirstLoad(page: Page, url: string) {
  // What the client fetches for later comes seconds after its start: on a slow machine before the map.
  await page.addInitScript(() => {
    const wait = setTimeout;
    const skipLate = (run: () => void, delay = 0) => (delay < 5000 ? wait(run, delay) : 0);
    Object.assign(globalThis, { setTimeout: skipLate });
  });
  await page.goto(url);
  await page.locator('canvas').waitFor();
  const files = await readFiles(page);
  const start: Sizes = await page.evaluate(async () => (await fetch('/start.json')).json());
  const others = files
    .map(([address, size]) => [address.replace(/.*\/|-[0-9a-f]+\.js$/g, ''), size] as const)
    .filter(([name]) => name !== 'index');
  const parts = [...Object.entries(start), ...others].map(
    ([name, size]) => [name, inKilobytes(size)] as const,
  );
  return {
    total: inKilobytes(files.reduce((sum, [, size]) => sum + size, 0)),
    parts: Object.fromEntries(parts.filter(([, size]) => size)),
  };
}

/** What is larger than when it was last noted, the most grown first. */
export const nameGrown = (parts: Sizes) =>
  Object.entries(parts)
    .map(([name, size]) => ({ name, grown: size - ((noted as Sizes)[name] ?? 0) }))
    .filter(({ grown }) => grown > 0)
    .sort((one, other) => other.grown - one.grown)
    .map(({ name, grown }) => `${name} +${grown} KB`)
    .join(', ');

/** What the next runs compare with. */
export const noteParts = (parts: Sizes) =>
  writeFileSync(join(__dirname, 'firstLoad.json'), `${JSON.stringify(parts, null, 2)}\n`);

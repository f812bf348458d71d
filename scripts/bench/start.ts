import type { Browser } from '@playwright/test';
import { median, openPhone, timeOfFirstMarker } from './measure';

const RUNS = 9;

/** Bytes a second, and the milliseconds that each request takes before its answer begins. */
const LINES = {
  quick: undefined,
  slow: { downloadThroughput: 1.2e6, uploadThroughput: 1.2e6, latency: 40 },
};

/** The client's first search as it was sent, for the bare page. */
export async function readFirstSearch(browser: Browser, url: string) {
  const { context, page } = await openPhone(browser);
  const search = page.waitForRequest(
    (request) => request.postData()?.includes('query searchListing') ?? false,
  );
  await page.goto(url);
  const body = (await search).postData() ?? '';
  await context.close();
  return body;
}

async function start(browser: Browser, address: string, line: keyof typeof LINES) {
  const { context, page } = await openPhone(browser);
  if (LINES[line]) {
    const session = await context.newCDPSession(page);
    await session.send('Network.enable');
    await session.send('Network.emulateNetworkConditions', { offline: false, ...LINES[line] });
  }
  await page.goto(address);
  const time = await timeOfFirstMarker(page);
  await page.locator('canvas').waitFor();
  await context.close();
  return time;
}

/** Both pages in turn, so that what else the machine does hits them alike. */
export async function measureStart(browser: Browser, url: string, line: keyof typeof LINES) {
  const client: number[] = [];
  const bare: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    client.push(await start(browser, url, line));
    bare.push(await start(browser, `${url}/bare/index.html`, line));
  }
  return { client: median(client), bare: median(bare) };
}

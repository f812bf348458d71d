import type { Browser } from '@playwright/test';
import { getMedian, openPhonePage, waitForFirstMarker } from './measure';

const RUNS = 9;

/** Simulated networks: throughput in bytes per second, latency in milliseconds. */
const networks = {
  quick: undefined,
  slow: { downloadThroughput: 1.2e6, uploadThroughput: 1.2e6, latency: 40 },
};

/** Returns the request body of the client's first search, which the minimal page sends too. */
export async function captureFirstSearch(browser: Browser, url: string) {
  const { context, page } = await openPhonePage(browser);
  const search = page.waitForRequest(
    (request) => request.postData()?.includes('query searchListing') ?? false,
  );
  await page.goto(url);
  const body = (await search).postData() ?? '';
  await context.close();
  return body;
}

async function measurePageStart(browser: Browser, address: string, network: keyof typeof networks) {
  const { context, page } = await openPhonePage(browser);
  if (networks[network]) {
    const session = await context.newCDPSession(page);
    await session.send('Network.enable');
    await session.send('Network.emulateNetworkConditions', { offline: false, ...networks[network] });
  }
  await page.goto(address);
  const time = await waitForFirstMarker(page);
  await page.locator('canvas').waitFor();
  await context.close();
  return time;
}

/** Measures both pages alternately, so that other load on the machine affects both. */
export async function measureStartTime(browser: Browser, url: string, network: keyof typeof networks) {
  const client: number[] = [];
  const bare: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    client.push(await measurePageStart(browser, url, network));
    bare.push(await measurePageStart(browser, `${url}/bare/index.html`, network));
  }
  return { client: getMedian(client), bare: getMedian(bare) };
}

import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { RemoteControl } from '../local-server/remoteControl';
import { createServer, type LocalServer } from '../local-server/server';

export interface SearchVariables {
  fromInput?: number;
  polygon?: { lat: number; lng: number }[];
  sort?: Record<string, string>;
  whereInput: Record<string, { eq?: unknown; inar?: number[] } | undefined>;
}

/** Returns the variables of all listing searches that the server has received, in order. */
export async function getListingSearches(server: RemoteControl) {
  const requests = await server.requests('Search.find');
  return requests.map(({ variables }) => variables as SearchVariables).filter(({ whereInput }) => whereInput);
}

/** Returns a text of the client in Arabic, the default language. */
export const text = (key: TranslationKey) => translations[key].ar;

/** Finds the map markers that show a price. Markers of service providers show a name. */
export const priceMarkers = (page: Page) => page.locator('.map-marker').getByRole('button', { name: /\d/ });

/** Swipes horizontally with one finger. Positive distances go to the right. */
export async function swipe(page: Page, from: { x: number; y: number }, distance: number) {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: from.y }] });
  await send('touchStart', from.x);
  for (let step = 1; step <= 10; step += 1) await send('touchMove', from.x + (distance * step) / 10);
  await send('touchEnd');
}

/** Waits with a timer in the page, so that shorter timers of the client have run, even on a busy machine. */
export const waitInPage = (page: Page, milliseconds: number) =>
  page.evaluate((time) => new Promise((resolve) => setTimeout(resolve, time)), milliseconds);

export const readLocalStorage = (page: Page, key: string) =>
  page.evaluate((name) => {
    const text = localStorage.getItem(name);
    return text === null ? null : JSON.parse(text);
  }, key);

/** Starts the map in one district, where it shows single listings. Call this before loading the page. */
export function startMapInDistrict(page: Page) {
  const district = { latitude: 24.7136, longitude: 46.6753, latitudeDelta: 0.008, longitudeDelta: 0.008 };
  return page.addInitScript(
    (region) => localStorage.setItem('last_region', JSON.stringify(region)),
    district,
  );
}

/** Returns the map marker of a listing with this price in thousands. */
export const markerWithPrice = (page: Page, thousands: number) =>
  page.locator('.map-marker').getByRole('button', { name: new RegExp(`^${thousands} `) });

/** Stores an auth token before the page loads, as if the user had signed in earlier on this device. */
export async function signInBeforeLoading(page: Page, local: LocalServer, phone = 500000001) {
  const person = local.world.findByPhone(phone);
  if (!person) throw new Error(`No account has the phone number ${phone}`);
  const token = local.world.signIn(person.user_id);
  await page.addInitScript((value) => {
    // Store the token only once: after a reload, the client must find the token that it has stored itself.
    if (!sessionStorage.getItem('signed-in')) localStorage.setItem('token', JSON.stringify(value));
    sessionStorage.setItem('signed-in', 'yes');
  }, token);
  return { token, person };
}

// Duration of each click in milliseconds, similar to a person's click. Instant clicks would hide a bug: an
// element that appears under the pointer during a click may wrongly receive the click.
const PRESS_DURATION = 100;

export const test = base.extend<{ server: RemoteControl; press: undefined }, { local: LocalServer }>({
  local: [
    // biome-ignore lint/correctness/noEmptyPattern: the test tool reads the names of the fixtures here
    async ({}, use) => {
      const local = await createServer({ port: 0, metro: process.env.METRO });
      await use(local);
      await local.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ local }, use) => use(local.url),
  server: [
    async ({ local }, use) => {
      // Reset the server, so that each test starts with fresh sample data.
      const server = new RemoteControl(local.url);
      await server.reset();
      await use(server);
    },
    { auto: true },
  ],
  press: [
    async ({ page }, use) => {
      const locators: Locator = Object.getPrototypeOf(page.locator('body'));
      const { click } = locators;
      locators.click = function press(options) {
        return click.call(this, { delay: PRESS_DURATION, ...options });
      };
      await use(undefined);
      locators.click = click;
    },
    { auto: true },
  ],
});

export { expect };

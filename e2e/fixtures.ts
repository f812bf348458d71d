import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import { RemoteControl } from '../local-server/remoteControl';
import { createServer, type LocalServer } from '../local-server/server';

export interface Variables {
  fromInput?: number;
  polygon?: { lat: number; lng: number }[];
  sort?: Record<string, string>;
  whereInput: Record<string, { eq?: unknown; inar?: number[] } | undefined>;
}

/** The variables of the listing searches, in the order in which they came. */
export async function searches(server: RemoteControl) {
  const asked = await server.requests('Search.find');
  return asked.map(({ variables }) => variables as Variables).filter(({ whereInput }) => whereInput);
}

/** A text of the client's, in the language that a new device shows. */
export const text = (key: TranslationKey) => translations[key].ar;

/** The priced markers; those of service providers bear names. */
export const markers = (page: Page) => page.locator('.map-marker').getByRole('button', { name: /\d/ });

/** With one finger, by so many points to the right. */
export async function swipe(page: Page, from: { x: number; y: number }, by: number) {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: from.y }] });
  await send('touchStart', from.x);
  for (let step = 1; step <= 10; step += 1) await send('touchMove', from.x + (by * step) / 10);
  await send('touchEnd');
}

/** Waits by the page's own clock: what it had to do by then is done, on a busy machine too. */
export const letPass = (page: Page, milliseconds: number) =>
  page.evaluate((time) => new Promise((resolve) => setTimeout(resolve, time)), milliseconds);

export const readStorage = (page: Page, key: string) =>
  page.evaluate((name) => {
    const text = localStorage.getItem(name);
    return text === null ? null : JSON.parse(text);
  }, key);

/** Signs in by the server's side door, as if this device had done it at an earlier start. */
export async function signInBefore(page: Page, local: LocalServer, phone = 500000001) {
  const person = local.world.findByPhone(phone);
  if (!person) throw new Error(`Nobody has the number ${phone}`);
  const token = local.world.signIn(person.user_id);
  await page.addInitScript((value) => {
    // Once: a reload must find what the client left there.
    if (!sessionStorage.getItem('signed-in')) localStorage.setItem('token', JSON.stringify(value));
    sessionStorage.setItem('signed-in', 'yes');
  }, token);
  return { token, person };
}

// In milliseconds, as long as a person's: what is drawn under the pointer meanwhile must not take it.
const PRESS = 100;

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
      // Nobody else uses it, and it has forgotten all earlier tests.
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
        return click.call(this, { delay: PRESS, ...options });
      };
      await use(undefined);
      locators.click = click;
    },
    { auto: true },
  ],
});

export { expect };

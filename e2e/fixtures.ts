import { test as base, expect, type Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import type { Asked, Fault } from '../local-server/control';
import { createServer, type LocalServer } from '../local-server/server';

// The server of a test: nobody else uses it, and it has forgotten all earlier tests.
class Server {
  constructor(readonly url: string) {}

  private async call<Answer>(path: string, body?: object) {
    const response = await fetch(`${this.url}/__control${path}`, {
      method: body ? 'POST' : 'GET',
      body: body && JSON.stringify(body),
    });
    return (await response.json()) as Answer;
  }

  reset = () => this.call('/reset', {});
  fail = (fault: Fault) => this.call('/faults', fault);
  /** Something happens outside the client: a push, a link, a lost connection. */
  tell = (what: 'push' | 'link' | 'connection' | 'event', body: object) => this.call(`/${what}`, body);
  expireLogins = () => this.call('/expire', {});
  codes = () => this.call<{ sentTo: number; code: string }[]>('/codes');

  /** What the client asked for; with a name, only the requests for that operation or root field. */
  async requests(name?: string) {
    const asked = await this.call<Asked[]>('/requests');
    return name
      ? asked.filter(({ operation, fields }) => operation === name || fields?.includes(name))
      : asked;
  }
}

export interface Variables {
  fromInput?: number;
  polygon?: { lat: number; lng: number }[];
  sort?: Record<string, string>;
  whereInput: Record<string, { eq?: unknown; inar?: number[] } | undefined>;
}

/** The variables of the listing searches, in the order in which they came. */
export async function searches(server: Server) {
  const asked = await server.requests('Search.find');
  return asked.map(({ variables }) => variables as Variables).filter(({ whereInput }) => whereInput);
}

/** A text of the client's, in the language that a new device shows. */
export const text = (key: TranslationKey) => translations[key].ar;

/** The priced markers; those of service providers bear names. */
export const markers = (page: Page) => page.locator('.map-marker').getByRole('button', { name: /\d/ });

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

export const test = base.extend<{ server: Server }, { local: LocalServer }>({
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
      const server = new Server(local.url);
      await server.reset();
      await use(server);
    },
    { auto: true },
  ],
});

export { expect };

import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';

const browserOf = ({ headers }: IncomingMessage) => /\bbrowser=([\w-]+)/.exec(headers.cookie ?? '')?.[1];

/** Push services reach a device by its token. Here a cookie tells one browser from another. */
export class Browsers {
  private readonly logins = new Map<string, string>();
  // A page listens a little later than it is used: what happens until then waits for it.
  private readonly waiting = new Map<string, object[]>();

  /** Before a page goes out. */
  mark(request: IncomingMessage, response: ServerResponse) {
    if (!request.headers.accept?.includes('text/html')) return;
    const browser = browserOf(request) ?? randomUUID();
    this.waiting.set(browser, []);
    response.setHeader('set-cookie', `browser=${browser}; Path=/; HttpOnly; SameSite=Lax`);
  }

  keep(event: object) {
    for (const events of this.waiting.values()) events.push(event);
  }

  /** What has happened since the page of this browser went out, once. */
  takeKept(request: IncomingMessage) {
    const browser = browserOf(request) ?? '';
    const events = this.waiting.get(browser) ?? [];
    this.waiting.delete(browser);
    return events;
  }

  noteLogin(request: IncomingMessage, token: string | undefined) {
    const browser = browserOf(request);
    if (browser && token) this.logins.set(browser, token);
  }

  /** The login that this browser used last. */
  loginOf = (request: IncomingMessage) => this.logins.get(browserOf(request) ?? '');
}

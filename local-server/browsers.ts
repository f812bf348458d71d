import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';

const getBrowserId = ({ headers }: IncomingMessage) => /\bbrowser=([\w-]+)/.exec(headers.cookie ?? '')?.[1];

/** Identifies browsers by a cookie, so that simulated push messages reach the right user. */
export class Browsers {
  private readonly tokens = new Map<string, string>();
  // Events by browser id. Each event waits here until the browser's new page listens to `/events`.
  private readonly queuedEvents = new Map<string, object[]>();

  /** Sets the browser's cookie. Call before sending an HTML page. */
  setCookie(request: IncomingMessage, response: ServerResponse) {
    if (!request.headers.accept?.includes('text/html')) return;
    const browser = getBrowserId(request) ?? randomUUID();
    this.queuedEvents.set(browser, []);
    response.setHeader('set-cookie', `browser=${browser}; Path=/; HttpOnly; SameSite=Lax`);
  }

  queueEvent(event: object) {
    for (const events of this.queuedEvents.values()) events.push(event);
  }

  /** Returns and removes the events queued since this browser loaded its page. */
  takeQueuedEvents(request: IncomingMessage) {
    const browser = getBrowserId(request) ?? '';
    const events = this.queuedEvents.get(browser) ?? [];
    this.queuedEvents.delete(browser);
    return events;
  }

  rememberToken(request: IncomingMessage, token: string | undefined) {
    const browser = getBrowserId(request);
    if (browser && token) this.tokens.set(browser, token);
  }

  /** Returns the auth token that this browser used last. */
  getToken = (request: IncomingMessage) => this.tokens.get(getBrowserId(request) ?? '');
}

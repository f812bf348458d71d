import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';

const browserOf = ({ headers }: IncomingMessage) => /\bbrowser=([\w-]+)/.exec(headers.cookie ?? '')?.[1];

/** Push services reach a device by its token. Here a cookie tells one browser from another. */
export class Browsers {
  private readonly logins = new Map<string, string>();

  /** Before a page goes out. */
  mark(request: IncomingMessage, response: ServerResponse) {
    if (browserOf(request) || !request.headers.accept?.includes('text/html')) return;
    response.setHeader('set-cookie', `browser=${randomUUID()}; Path=/; HttpOnly; SameSite=Lax`);
  }

  noteLogin(request: IncomingMessage, token: string | undefined) {
    const browser = browserOf(request);
    if (browser && token) this.logins.set(browser, token);
  }

  /** The login that this browser used last. */
  loginOf = (request: IncomingMessage) => this.logins.get(browserOf(request) ?? '');
}

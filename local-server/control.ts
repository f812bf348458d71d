import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { Browsers } from './browsers';
import { readJson, sendJson } from './http/answer';
import type { World } from './world';

/** What the server misbehaves with, for an operation or a path. */
export interface Fault {
  /** "getCities", "Web.cities" or "/graphql". */
  match: string;
  status?: number;
  /** The message of a GraphQL error. */
  error?: string;
  /** An answer as it stands, for instance a broken one. */
  body?: string;
  authError?: boolean;
  /** Milliseconds. */
  delay?: number;
  /** The answer waits until it is released. */
  isHeld?: boolean;
  /** The order is carried out, but the line breaks within the answer. */
  isLost?: boolean;
  once?: boolean;
}

export interface Asked {
  time: number;
  method: string;
  path: string;
  operation?: string;
  fields?: string[];
  variables?: unknown;
  headers: IncomingMessage['headers'];
}

const KEPT = 5000;

const send = (listener: ServerResponse, event: object) =>
  listener.write(`data: ${JSON.stringify(event)}\n\n`);

/** The side door for tests: what was asked, what goes wrong, what happens outside. */
export class Control {
  private requests: Asked[] = [];
  private faults: Fault[] = [];
  private readonly listeners = new Map<ServerResponse, IncomingMessage>();
  private readonly meetings = new Map<string, () => void>();
  readonly browsers = new Browsers();

  constructor(
    private readonly world: () => World,
    private readonly reset: () => void,
    private readonly actions: Record<string, (body: never) => unknown>,
  ) {}

  record(asked: Asked) {
    this.requests.push(asked);
    if (this.requests.length > KEPT) this.requests.shift();
  }

  takeFault(names: (string | undefined)[]): Fault | undefined {
    const fault = this.faults.find(({ match }) => names.includes(match));
    if (fault?.once) this.faults.splice(this.faults.indexOf(fault), 1);
    return fault;
  }

  /** A held request and its release wait for each other, whichever comes first. */
  private async meet(name: string) {
    const goOn = this.meetings.get(name);
    if (!goOn) return new Promise<void>((resolve) => this.meetings.set(name, resolve));
    this.meetings.delete(name);
    goOn();
  }

  private endMeetings() {
    for (const goOn of this.meetings.values()) goOn();
    this.meetings.clear();
  }

  async delay({ match, delay, isHeld }: Fault) {
    if (delay) await pause(delay);
    if (isHeld) await this.meet(match);
  }

  /** Every page hears it. */
  private tell(event: object) {
    this.browsers.keep(event);
    for (const listener of this.listeners.keys()) send(listener, event);
    return { clients: this.listeners.size };
  }

  /** Reaches the browsers in which this user is signed in. */
  push(userId: number, message: object) {
    for (const [listener, request] of this.listeners) {
      const login = this.world().findLogin(this.browsers.loginOf(request));
      if (login?.user_id === userId) send(listener, { type: 'push', message });
    }
  }

  private listen(request: IncomingMessage, response: ServerResponse) {
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    response.write(': connected\n\n');
    for (const event of this.browsers.takeKept(request)) send(response, event);
    this.listeners.set(response, request);
    request.on('close', () => this.listeners.delete(response));
  }

  close() {
    this.endMeetings();
    for (const listener of this.listeners.keys()) listener.end();
  }

  async handle(request: IncomingMessage, response: ServerResponse, path: string) {
    const action = `${request.method} ${path}`;
    if (action === 'GET /events') return this.listen(request, response);
    if (action === 'GET /requests') return sendJson(response, this.requests);
    if (action === 'GET /codes') return sendJson(response, this.world().codes);
    if (action === 'GET /faults') return sendJson(response, this.faults);
    if (request.method !== 'POST') return sendJson(response, { error: `No ${action} here` }, 404);
    const body = await readJson(request);
    const act = this.actions[path];
    if (act) return sendJson(response, act(body as never));
    switch (path) {
      case '/reset':
        this.requests = [];
        this.faults = [];
        this.endMeetings();
        this.reset();
        return sendJson(response, { ok: true });
      case '/faults': {
        if (typeof body.match !== 'string') return sendJson(response, { error: '"match" is missing' }, 400);
        this.faults.push({ ...body, match: body.match });
        return sendJson(response, this.faults);
      }
      case '/release':
        await this.meet(String(body.match));
        return sendJson(response, { ok: true });
      case '/push': {
        const { opened, ...message } = body;
        return sendJson(response, this.tell({ type: 'push', message, opened }));
      }
      case '/connection':
        return sendJson(response, this.tell({ type: 'connection', connected: body.online === true }));
      case '/link':
        return sendJson(response, this.tell({ type: 'link', url: body.url }));
      case '/event':
        return sendJson(response, this.tell(body));
      case '/expire':
        this.world().expireLogins();
        return sendJson(response, { ok: true });
      default:
        return sendJson(response, { error: `No ${action} here` }, 404);
    }
  }
}

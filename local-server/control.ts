import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { Browsers } from './browsers';
import { readJson, sendJson } from './http/body';
import type { World } from './world';

/** A simulated failure or delay for an operation or a path. */
export interface Fault {
  /** An operation name, root field or path, e.g. "getCities", "Web.cities" or "/graphql". */
  match: string;
  status?: number;
  /** The message of a GraphQL error. */
  error?: string;
  /** Raw response body, e.g. invalid JSON. */
  body?: string;
  authError?: boolean;
  /** In milliseconds. */
  delay?: number;
  /** Holds the response until a test calls `/__control/release`. */
  isHeld?: boolean;
  /** Runs the operation, then drops the connection in the middle of the response. */
  isLost?: boolean;
  once?: boolean;
}

export interface RecordedRequest {
  time: number;
  method: string;
  path: string;
  operation?: string;
  fields?: string[];
  variables?: unknown;
  headers: IncomingMessage['headers'];
}

const MAX_RECORDED_REQUESTS = 5000;

const sendEvent = (listener: ServerResponse, event: object) =>
  listener.write(`data: ${JSON.stringify(event)}\n\n`);

/** Handles `/__control`, where tests read requests, cause failures, and simulate push messages or links. */
export class Control {
  private requests: RecordedRequest[] = [];
  private faults: Fault[] = [];
  private readonly listeners = new Map<ServerResponse, IncomingMessage>();
  private readonly waitingCalls = new Map<string, () => void>();
  readonly browsers = new Browsers();

  constructor(
    private readonly world: () => World,
    private readonly reset: () => void,
    private readonly actions: Record<string, (body: never) => unknown>,
  ) {}

  record(request: RecordedRequest) {
    this.requests.push(request);
    if (this.requests.length > MAX_RECORDED_REQUESTS) this.requests.shift();
  }

  takeFault(names: (string | undefined)[]): Fault | undefined {
    const fault = this.faults.find(({ match }) => names.includes(match));
    if (fault?.once) this.faults.splice(this.faults.indexOf(fault), 1);
    return fault;
  }

  /** Pairs a held response with its release. The first of the two calls waits for the second. */
  private async waitForCounterpart(name: string) {
    const resume = this.waitingCalls.get(name);
    if (!resume) return new Promise<void>((resolve) => this.waitingCalls.set(name, resolve));
    this.waitingCalls.delete(name);
    resume();
  }

  private releaseAll() {
    for (const resume of this.waitingCalls.values()) resume();
    this.waitingCalls.clear();
  }

  async applyDelay({ match, delay, isHeld }: Fault) {
    if (delay) await pause(delay);
    if (isHeld) await this.waitForCounterpart(match);
  }

  /** Sends an event to every open page. */
  private broadcast(event: object) {
    this.browsers.queueEvent(event);
    for (const listener of this.listeners.keys()) sendEvent(listener, event);
    return { clients: this.listeners.size };
  }

  /** Sends a push message to the browsers where this user is signed in. */
  push(userId: number, message: object) {
    for (const [listener, request] of this.listeners) {
      const user = this.world().findUserByToken(this.browsers.getToken(request));
      if (user?.user_id === userId) sendEvent(listener, { type: 'push', message });
    }
  }

  private openEventStream(request: IncomingMessage, response: ServerResponse) {
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    response.write(': connected\n\n');
    for (const event of this.browsers.takeQueuedEvents(request)) sendEvent(response, event);
    this.listeners.set(response, request);
    request.on('close', () => this.listeners.delete(response));
  }

  close() {
    this.releaseAll();
    for (const listener of this.listeners.keys()) listener.end();
  }

  async handle(request: IncomingMessage, response: ServerResponse, path: string) {
    const action = `${request.method} ${path}`;
    if (action === 'GET /events') return this.openEventStream(request, response);
    if (action === 'GET /requests') return sendJson(response, this.requests);
    if (action === 'GET /codes') return sendJson(response, this.world().codes);
    if (action === 'GET /faults') return sendJson(response, this.faults);
    if (request.method !== 'POST') return sendJson(response, { error: `No ${action} here` }, 404);
    const body = await readJson(request);
    const runAction = this.actions[path];
    if (runAction) return sendJson(response, runAction(body as never));
    switch (path) {
      case '/reset':
        this.requests = [];
        this.faults = [];
        this.releaseAll();
        this.reset();
        return sendJson(response, { ok: true });
      case '/faults': {
        if (typeof body.match !== 'string') return sendJson(response, { error: '"match" is missing' }, 400);
        this.faults.push({ ...body, match: body.match });
        return sendJson(response, this.faults);
      }
      case '/release':
        await this.waitForCounterpart(String(body.match));
        return sendJson(response, { ok: true });
      case '/push': {
        const { opened, ...message } = body;
        return sendJson(response, this.broadcast({ type: 'push', message, opened }));
      }
      case '/connection':
        return sendJson(response, this.broadcast({ type: 'connection', connected: body.online === true }));
      case '/link':
        return sendJson(response, this.broadcast({ type: 'link', url: body.url }));
      case '/event':
        return sendJson(response, this.broadcast(body));
      case '/expire':
        this.world().expireSessions();
        return sendJson(response, { ok: true });
      default:
        return sendJson(response, { error: `No ${action} here` }, 404);
    }
  }
}

import { request as send } from 'node:http';
import { defaultOrigin } from '@/platform/origin';

type Headers = [name: string, value: string][];

// An Android emulator knows its host by an address of its own. Here that is the test's server.
let origin = defaultOrigin;
let isOver = false;

export function connectTo(url: string) {
  origin = url;
}

let underWay = 0;

/**
 * Waits until the app has every answer and has dealt with it. What an answer leads to takes a few
 * turns of the event loop, on a slow machine no more than on a quick one.
 */
export async function settle() {
  for (let turns = 0; turns < 20; turns += 1) {
    await new Promise((resolve) => setTimeout(resolve));
    if (underWay) turns = 0;
  }
}

/** The app has ended: nobody hears what becomes of its requests. */
export function endRequests() {
  isOver = true;
}

const { modules, SharedObject } = globalThis.expo;

class NativeResponse extends SharedObject {
  received = { status: 0, statusText: '', url: '', headers: [] as Headers, body: Buffer.alloc(0) };

  get status() {
    return this.received.status;
  }
  get statusText() {
    return this.received.statusText;
  }
  get url() {
    return this.received.url;
  }
  get _rawHeaders() {
    return this.received.headers;
  }
  get redirected() {
    return false;
  }
  async startStreaming() {
    return this.received.body;
  }
  async text() {
    return this.received.body.toString();
  }
  async arrayBuffer() {
    return new Uint8Array(this.received.body).buffer;
  }
}

class NativeRequest extends SharedObject {
  private sent?: ReturnType<typeof send>;

  constructor(private readonly response: NativeResponse) {
    super();
  }

  start(url: string, { method, headers }: { method: string; headers: Headers }, body: Uint8Array | null) {
    return new Promise<void>((resolve, reject) => {
      const fail = (error: Error) => isOver || reject(error);
      this.sent = send(url.replace(defaultOrigin, origin), { method, headers: Object.fromEntries(headers) });
      underWay += 1;
      this.sent.on('close', () => {
        underWay -= 1;
      });
      this.sent.on('error', fail).on('response', (message) => {
        const chunks: Buffer[] = [];
        message.on('error', fail).on('data', (chunk) => chunks.push(chunk));
        message.on('end', () => {
          this.response.received = {
            status: message.statusCode ?? 0,
            statusText: message.statusMessage ?? '',
            url,
            headers: Object.entries(message.headers).map(([name, value]) => [name, String(value)]),
            body: Buffer.concat(chunks),
          };
          resolve();
        });
      });
      this.sent.end(body ?? undefined);
    });
  }

  cancel() {
    this.sent?.destroy();
  }
}

// What lies below the app's `fetch` on a phone.
modules.ExpoFetchModule = Object.assign(modules.ExpoFetchModule ?? {}, { NativeRequest, NativeResponse });

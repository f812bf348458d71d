import { request as send } from 'node:http';
import type { File } from 'expo-file-system';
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

interface Received {
  status: number;
  statusText: string;
  headers: Headers;
  body: Buffer;
}

/** Sends just the headers that it is given, as a phone does. */
function exchange(url: string, method: string, headers: Headers, body?: Uint8Array | null) {
  const sent = send(url.replace(defaultOrigin, origin), { method, headers: Object.fromEntries(headers) });
  underWay += 1;
  sent.on('close', () => {
    underWay -= 1;
  });
  const received = new Promise<Received>((resolve, reject) => {
    const fail = (error: Error) => isOver || reject(error);
    sent.on('error', fail).on('response', (message) => {
      const chunks: Buffer[] = [];
      message.on('error', fail).on('data', (chunk) => chunks.push(chunk));
      message.on('end', () =>
        resolve({
          status: message.statusCode ?? 0,
          statusText: message.statusMessage ?? '',
          headers: Object.entries(message.headers).map(([name, value]) => [name, String(value)]),
          body: Buffer.concat(chunks),
        }),
      );
    });
  });
  sent.end(body ?? undefined);
  return { received, cancel: () => sent.destroy() };
}

const { modules, SharedObject } = globalThis.expo;

class NativeResponse extends SharedObject {
  received: Received = { status: 0, statusText: '', headers: [], body: Buffer.alloc(0) };
  url = '';

  get status() {
    return this.received.status;
  }
  get statusText() {
    return this.received.statusText;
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
  cancel = () => {};

  constructor(private readonly response: NativeResponse) {
    super();
  }

  async start(
    url: string,
    { method, headers }: { method: string; headers: Headers },
    body: Uint8Array | null,
  ) {
    const { received, cancel } = exchange(url, method, headers, body);
    this.cancel = cancel;
    this.response.url = url;
    this.response.received = await received;
  }
}

// What lies below the app's `fetch` on a phone.
modules.ExpoFetchModule = Object.assign(modules.ExpoFetchModule ?? {}, { NativeRequest, NativeResponse });

interface UploadOptions {
  httpMethod: string;
  headers?: Record<string, string>;
}

// The package's own stand-in sends nothing. The native one adds no header, so that a file without a
// type has none.
const { FileSystemUploadTask } = jest.requireActual('../node_modules/expo-file-system/mocks/FileSystem');
FileSystemUploadTask.prototype.start = async function (
  this: { cancel: () => void },
  url: string,
  file: File,
  { httpMethod, headers = {} }: UploadOptions,
) {
  const { received, cancel } = exchange(url, httpMethod, Object.entries(headers), await file.bytes());
  this.cancel = cancel;
  const { status, body } = await received;
  return { status, body: body.toString(), headers: {} };
};

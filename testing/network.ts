import { request as sendHttpRequest } from 'node:http';
import type { File } from 'expo-file-system';
import { defaultOrigin } from '@/platform/origin';

type Headers = [name: string, value: string][];

// URL of the test's server. All requests to `defaultOrigin` are sent to this URL instead.
let serverUrl = defaultOrigin;
let hasAppEnded = false;

export function setTestServerUrl(url: string) {
  serverUrl = url;
}

let pendingRequests = 0;

/**
 * Waits until the app has received all responses and handled them. Handling a response takes some turns of
 * the event loop, no matter how fast the machine is.
 */
export async function waitForResponses() {
  for (let turns = 0; turns < 20; turns += 1) {
    await new Promise((resolve) => setTimeout(resolve));
    if (pendingRequests) turns = 0;
  }
}

/** Ignores errors of requests from now on. Call this before closing the server, which aborts requests. */
export function ignoreRequestErrorsFromNowOn() {
  hasAppEnded = true;
}

interface HttpResponse {
  status: number;
  statusText: string;
  headers: Headers;
  body: Buffer;
}

/** Sends a request with only the given headers, as phones do. Node's `fetch` would add its own headers. */
function sendRequest(url: string, method: string, headers: Headers, body?: Uint8Array | null) {
  const request = sendHttpRequest(url.replace(defaultOrigin, serverUrl), {
    method,
    headers: Object.fromEntries(headers),
  });
  pendingRequests += 1;
  request.on('close', () => {
    pendingRequests -= 1;
  });
  const response = new Promise<HttpResponse>((resolve, reject) => {
    const fail = (error: Error) => hasAppEnded || reject(error);
    request.on('error', fail).on('response', (message) => {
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
  request.end(body ?? undefined);
  return { response, cancel: () => request.destroy() };
}

const { modules, SharedObject } = globalThis.expo;

class NativeResponse extends SharedObject {
  received: HttpResponse = { status: 0, statusText: '', headers: [], body: Buffer.alloc(0) };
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
    const { response, cancel } = sendRequest(url, method, headers, body);
    this.cancel = cancel;
    this.response.url = url;
    this.response.received = await response;
  }
}

// Replaces the native module that implements the app's `fetch` on a phone.
modules.ExpoFetchModule = Object.assign(modules.ExpoFetchModule ?? {}, { NativeRequest, NativeResponse });

interface UploadOptions {
  httpMethod: string;
  headers?: Record<string, string>;
}

// The package's own mock for uploads sends nothing, so replace its `start` method. Like the native module,
// the replacement sends only the headers that the app has set.
const { FileSystemUploadTask } = jest.requireActual('../node_modules/expo-file-system/mocks/FileSystem');
FileSystemUploadTask.prototype.start = async function (
  this: { cancel: () => void },
  url: string,
  file: File,
  { httpMethod, headers = {} }: UploadOptions,
) {
  const { response, cancel } = sendRequest(url, httpMethod, Object.entries(headers), await file.bytes());
  this.cancel = cancel;
  const { status, body } = await response;
  return { status, body: body.toString(), headers: {} };
};

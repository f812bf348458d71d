import { strings } from '@/app/texts';
import { sha256 } from '@/platform/crypto';
import { isKnownOffline } from '@/platform/network';
import { appConfig, deviceInfo } from '../config';
import { runWhenIdle } from '../idle';
import { parseString } from '../parsers';
import { settings } from '../settings';
import { REQUEST_TIMEOUT, undefinedOnTimeout } from '../timeouts';
import { logRequestToSentry } from './log';
import { OfflineError, type Request, RequestError, type ResponseBody } from './types';

// Throws a translated message, because the platform's own network errors are technical and in English.
export function throwNetworkError(): never {
  throw new RequestError(strings('network_error'));
}

export function defaultHeaders(): Record<string, string> {
  const time = String(Date.now());
  const { version, gmsOrHms, brand, model } = deviceInfo;
  // Android doesn't send a request if a header contains characters outside printable ASCII.
  const agent = `okhttp/Brand:${brand}z${model ? `/Model:${model}` : ''}`.replace(/[^ -~]/g, '');
  return {
    'req-time': time,
    'android-type': gmsOrHms,
    'req-app': 'android',
    'app-version': version,
    'app-language': appConfig.lang,
    'req-hash': sha256(`${settings.requestConstant}|${time}|${version}`),
    'Content-Type': 'application/json',
    ...(appConfig.tokens.device && { 'req-device-token': appConfig.tokens.device }),
    ...(brand && { 'user-agent': agent }),
  };
}

function parseResponseBody(text: string): ResponseBody | null | undefined {
  try {
    const responseBody = JSON.parse(text);
    // A proxy may send `errors` as an object or a string instead of a list.
    return responseBody?.errors ? { ...responseBody, errors: [responseBody.errors].flat() } : responseBody;
  } catch {
    return undefined;
  }
}

/** Sends a request and returns the `data` of the response, or the whole response if it has no `data`. */
export async function sendRequest(request: Request) {
  const { url, body, headers, method } = request;
  const wasOffline = isKnownOffline();
  const controller = new AbortController();
  const fetched = fetch(url, {
    method,
    signal: controller.signal,
    headers: { ...defaultHeaders(), ...headers },
    ...(method === 'post' && { body: JSON.stringify(body) }),
  });
  const received = fetched.then(async (response) => ({ response, text: await response.text() }));
  const result = await undefinedOnTimeout(received, REQUEST_TIMEOUT).catch(() => {
    // `OfflineError` means that the request was never sent. Throw this error only if the device is still
    // offline. If the connection has returned meanwhile, the request may have been sent.
    if (wasOffline && isKnownOffline()) throw new OfflineError(strings('network_error'));
  });
  if (!result) {
    controller.abort();
    throwNetworkError();
  }
  const { response, text } = result;
  // Status 204 has no body. The geocoding service uses it for places without data.
  const responseBody = response.status === 204 ? null : parseResponseBody(text);
  const message = parseString(responseBody?.errors?.[0]?.message);
  if (!response.ok) {
    const { status } = response;
    throw new RequestError(
      message || strings('request_failed', { status }),
      responseBody ?? undefined,
      status,
    );
  }
  runWhenIdle(() => logRequestToSentry(request));
  // The response isn't JSON: it was cut off, or a public Wi-Fi sent its sign-in page instead.
  if (responseBody === undefined) throwNetworkError();
  if (responseBody?.errors?.length) throw new RequestError(message || strings('unknown_error'), responseBody);
  return responseBody?.data ?? responseBody;
}

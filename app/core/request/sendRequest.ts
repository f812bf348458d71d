import { strings } from '@/app/texts';
import { sha256 } from '@/platform/crypto';
import { isKnownOffline } from '@/platform/network';
import { appConfig, deviceInfo } from '../config';
import { whenIdle } from '../idle';
import { settings } from '../settings';
import { aText } from '../shapes';
import { REQUEST_TIMEOUT, withTimeout } from '../withTimeout';
import { logRequest } from './log';
import { type Answer, OfflineError, type Request, RequestError } from './types';

// The platform's own words for it are English and mean nothing to a user.
export function throwNetworkError(): never {
  throw new RequestError(strings('network_error'));
}

export function defaultHeaders(): Record<string, string> {
  const time = String(Date.now());
  const { version, gmsOrHms, brand, model } = deviceInfo;
  // With any other character in a header, Android sends no request at all.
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

function parse(text: string): Answer | null | undefined {
  try {
    const answer = JSON.parse(text);
    // What stands before the server may give one record, or a text, in place of the list.
    return answer?.errors ? { ...answer, errors: [answer.errors].flat() } : answer;
  } catch {
    return undefined;
  }
}

/** Gives the `data` of the answer, or the whole answer of a service that has none. */
export async function sendRequest(request: Request) {
  const { url, body, headers, method } = request;
  const wasOffline = isKnownOffline();
  const line = new AbortController();
  const sent = fetch(url, {
    method,
    signal: line.signal,
    headers: { ...defaultHeaders(), ...headers },
    ...(method === 'post' && { body: JSON.stringify(body) }),
  });
  const read = sent.then(async (response) => ({ response, text: await response.text() }));
  const answered = await withTimeout(read, REQUEST_TIMEOUT).catch(() => {
    // One that has come back meanwhile may have carried it.
    if (wasOffline && isKnownOffline()) throw new OfflineError(strings('network_error'));
  });
  if (!answered) {
    line.abort();
    throwNetworkError();
  }
  const { response, text } = answered;
  // A service that knows nothing of a place may say so without a body.
  const answer = response.status === 204 ? null : parse(text);
  const message = aText(answer?.errors?.[0]?.message);
  if (!response.ok) {
    const { status } = response;
    throw new RequestError(message || strings('request_failed', { status }), answer ?? undefined, status);
  }
  whenIdle(() => logRequest(request));
  // Cut off on the way, or the sign-in page of a public Wi-Fi: the server was not reached.
  if (answer === undefined) throwNetworkError();
  if (answer?.errors?.length) throw new RequestError(message || strings('unknown_error'), answer);
  return answer?.data ?? answer;
}

import { strings } from '@/app/texts';
import { showAlert } from '@/platform/alert';
import { sha256 } from '@/platform/crypto';
import { toast } from '@/ui-kit';
import { appConfig, deviceInfo } from './config';
import { logToSentry } from './crashReporting';
import { whenIdle } from './idle';
import { settings } from './settings';

export interface RequestOptions {
  url: string;
  body?: unknown;
  headers?: Record<string, string>;
  method?: string;
}

type Request = RequestOptions & Required<Pick<RequestOptions, 'headers' | 'method'>>;
interface Answer {
  data?: unknown;
  errors?: { message?: string }[];
  AuthError?: unknown;
}

// The server answered with an error status, or not at all.
class RequestError extends Error {
  constructor(
    message: string,
    readonly status?: number,
    readonly answer?: Answer,
  ) {
    super(message);
  }
}

let authFailed: (sentToken: string) => void = () => undefined;

/**
 * The handler gets the login that the refused request was sent with, which need not be the
 * current one any more.
 */
export function setAuthFailureHandler(handler: typeof authFailed) {
  authFailed = handler;
}

export function defaultHeaders(): Record<string, string> {
  const time = String(Date.now());
  const { version, gmsOrHms, brand, model } = deviceInfo;
  return {
    'req-time': time,
    'android-type': gmsOrHms,
    'req-app': 'android',
    'app-version': version,
    'app-language': appConfig.lang,
    'req-hash': sha256(`${settings.requestConstant}|${time}|${version}`),
    'Content-Type': 'application/json',
    ...(appConfig.tokens.device && { 'req-device-token': appConfig.tokens.device }),
    ...(brand && { 'user-agent': `okhttp/Brand:${brand}z${model ? `/Model:${model}` : ''}` }),
  };
}

function parse(text: string): Answer | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

async function send({ url, body, headers, method }: Request) {
  const response = await fetch(url, {
    method,
    headers: { ...defaultHeaders(), ...headers },
    ...(method === 'post' && { body: JSON.stringify(body) }),
  }).catch(() => {
    // The platform's own words for it are English and mean nothing to a user.
    throw new RequestError(strings('network_error'));
  });
  const text = await response.text();
  if (response.ok) return text;
  const answer = parse(text);
  const message = answer?.errors?.[0]?.message ?? strings('request_failed', { status: response.status });
  throw new RequestError(message, response.status, answer);
}

// Variables and form fields hold passwords, codes and tokens: of a GraphQL body the
// document alone may be written to a log, of any other only the names of its fields.
function loggable(body: unknown) {
  if (typeof body !== 'object' || body === null) return undefined;
  return 'query' in body ? { query: body.query } : Object.keys(body);
}

const loggableAnswer = (answer?: Answer) =>
  answer && { AuthError: answer.AuthError, errors: answer.errors?.map(({ message }) => message) };

// The login that a request goes out with: in its address, in a header, or simply in force.
function loginOf({ url, headers }: Request) {
  const token = headers.token ?? url.match(/[?&]token=([^&]*)/)?.[1];
  return token && token !== 'null' ? token : appConfig.tokens.auth.current;
}

function logRequest({ url, body, headers, method }: Request) {
  const line = {
    url: url.replace(/([?&]token=)[^&]*/g, '$1***'),
    body: JSON.stringify(loggable(body))?.slice(0, 100),
    headers: Object.keys(headers),
    method,
  };
  logToSentry(JSON.stringify(line));
}

function logFailure(error: unknown, { body }: Request, token: string | null) {
  const write = (...parts: unknown[]) => {
    const text = parts.map((part) => (typeof part === 'string' ? part : JSON.stringify(part))).join(' ');
    console.info(token ? text.replaceAll(token, '***') : text);
  };
  if (error instanceof RequestError) {
    write('response error');
    write(`request: ${JSON.stringify(loggable(body))?.slice(0, 250)}`);
    write(loggableAnswer(error.answer));
  } else {
    write('request error', messageOf(error), loggable(body));
  }
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/**
 * The one way to the servers. An answer's `data` is returned, or the whole answer of a service
 * that has none. Every failure is shown, unless the caller does that, and thrown.
 */
export async function apiRequest<Data = unknown>(options: RequestOptions, showErrors = true): Promise<Data> {
  const request = { headers: {}, method: 'post', ...options };
  const token = loginOf(request);
  try {
    const text = await send(request);
    whenIdle(() => logRequest(request));
    const answer: Answer | null = JSON.parse(text);
    if (answer?.errors) throw new Error(answer.errors[0]?.message);
    return (answer?.data ?? answer) as Data;
  } catch (error) {
    if (showErrors) {
      // A guest has no login to lose and is told why, as of any other failure.
      if (token && error instanceof RequestError && error.answer?.AuthError) authFailed(token);
      else {
        const message = messageOf(error);
        toast({ type: 'error', body: message, onPress: () => showAlert('Error', message) });
      }
    }
    logFailure(error, request, token);
    throw error;
  }
}

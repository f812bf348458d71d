import { logToSentry } from '../crashReporting';
import { type Answer, type Request, RequestError } from './types';

// Variables and form fields hold passwords, codes and tokens: of a GraphQL body the
// document alone may be written to a log, of any other only the names of its fields.
function loggable(body: unknown) {
  if (typeof body !== 'object' || body === null) return undefined;
  return 'query' in body ? { query: body.query } : Object.keys(body);
}

const loggableAnswer = (answer?: Answer) =>
  answer && { AuthError: answer.AuthError, errors: answer.errors?.map((error) => error?.message) };

export function logRequest({ url, body, headers, method }: Request) {
  const line = {
    url: url.replace(/([?&]token=)[^&]*/g, '$1***'),
    body: JSON.stringify(loggable(body))?.slice(0, 100),
    headers: Object.keys(headers),
    method,
  };
  logToSentry(JSON.stringify(line));
}

export function logFailure(error: Error, { body }: Request, token: string | null) {
  const write = (...parts: unknown[]) => {
    const text = parts.map((part) => (typeof part === 'string' ? part : JSON.stringify(part))).join(' ');
    console.info(token ? text.replaceAll(token, '***') : text);
  };
  if (error instanceof RequestError) {
    write('response error');
    write(`request: ${JSON.stringify(loggable(body))?.slice(0, 250)}`);
    write(loggableAnswer(error.answer));
  } else {
    write('request error', error.message, loggable(body));
  }
}

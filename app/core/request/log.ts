import { logToSentry } from '../crashReporting';
import { type Request, RequestError, type ResponseBody } from './types';

// Returns the part of a request body that may be logged: the query text of a GraphQL request, or the field
// names of any other body. Never log the values: they include passwords, codes, and tokens.
function toLoggableBody(body: unknown) {
  if (typeof body !== 'object' || body === null) return undefined;
  return 'query' in body ? { query: body.query } : Object.keys(body);
}

const toLoggableResponse = (responseBody?: ResponseBody) =>
  responseBody && {
    AuthError: responseBody.AuthError,
    errors: responseBody.errors?.map((error) => error?.message),
  };

export function logRequestToSentry({ url, body, headers, method }: Request) {
  const entry = {
    url: url.replace(/([?&]token=)[^&]*/g, '$1***'),
    body: JSON.stringify(toLoggableBody(body))?.slice(0, 100),
    headers: Object.keys(headers),
    method,
  };
  logToSentry(JSON.stringify(entry));
}

export function logRequestError(error: Error, { body }: Request, tokenToRedact: string | null) {
  const log = (...parts: unknown[]) => {
    const text = parts.map((part) => (typeof part === 'string' ? part : JSON.stringify(part))).join(' ');
    console.info(tokenToRedact ? text.replaceAll(tokenToRedact, '***') : text);
  };
  if (error instanceof RequestError) {
    log('response error');
    log(`request: ${JSON.stringify(toLoggableBody(body))?.slice(0, 250)}`);
    log(toLoggableResponse(error.responseBody));
  } else {
    log('request error', error.message, toLoggableBody(body));
  }
}

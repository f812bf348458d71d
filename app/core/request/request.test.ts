import { createHash } from 'node:crypto';
import { strings } from '@/app/texts';
import { isKnownOffline } from '@/platform/network';
import { toast } from '@/ui-kit';
import { appConfig, deviceInfo } from '../config';
import { trackTokenRefresh } from '../session';
import { settings } from '../settings';
import { abortAfterTimeout } from '../timeouts';
import { apiRequest, defaultHeaders, mayHaveSucceeded, setAuthFailureHandler } from '.';

jest.mock('@/ui-kit', () => ({ toast: jest.fn() }));
jest.mock('@/platform/network', () => ({ isKnownOffline: jest.fn() }));

const authFailed = jest.fn();
const fetchMock = jest.fn();
let logText: string;

const mockResponse = (status: number, body: unknown) =>
  fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  setAuthFailureHandler(authFailed);
  globalThis.fetch = fetchMock;
  appConfig.tokens.auth.current = 'current-login';
  logText = '';
  for (const level of ['info', 'warn', 'error', 'log'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => {
      logText += `${parts.join(' ')}\n`;
    });
  }
});

afterEach(() => jest.useRealTimers());

test('signs each request with the current time and the app version', () => {
  const headers = defaultHeaders();
  const text = `${settings.requestConstant}|${headers['req-time']}|${deviceInfo.version}`;
  expect(headers['req-hash']).toBe(createHash('sha256').update(text).digest('hex'));
  expect(settings.requestConstant).toMatch(/^[0-9a-f]{40}$/);
});

test('sends the device name in ASCII, and only if the brand is known', () => {
  Object.assign(deviceInfo, { brand: '', model: 'One' });
  expect(defaultHeaders()).not.toHaveProperty('user-agent');
  Object.assign(deviceInfo, { brand: 'Acme', model: '' });
  expect(defaultHeaders()['user-agent']).toBe('okhttp/Brand:Acmez');
  Object.assign(deviceInfo, { model: 'One™' });
  expect(defaultHeaders()['user-agent']).toBe('okhttp/Brand:Acmez/Model:One');
});

test('returns the data of a response, or the whole response if it has no data', async () => {
  mockResponse(200, { data: { Info: 1 } });
  await expect(apiRequest({ url: 'https://a.b/graphql', body: { query: '{a}' } })).resolves.toEqual({
    Info: 1,
  });
  mockResponse(200, { city_id: 3 });
  await expect(apiRequest({ url: 'https://a.b/api', method: 'GET' })).resolves.toEqual({ city_id: 3 });
  expect(fetchMock.mock.lastCall[1]).not.toHaveProperty('body');
  expect(fetchMock.mock.lastCall[1].headers).toHaveProperty('req-hash');
});

test.each([
  [
    'an error in a response with status 200',
    () => mockResponse(200, { errors: [{ message: 'Taken' }] }),
    'Taken',
  ],
  [
    'the message of a response with an error status',
    () => mockResponse(500, { errors: [{ message: 'Broken' }] }),
    'Broken',
  ],
  [
    'the status of a response without a message',
    () => mockResponse(502, 'bad'),
    strings('request_failed', '502'),
  ],
  [
    'a network error if there is no response',
    () => fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch')),
    strings('network_error'),
  ],
  [
    'a network error for the sign-in page of a public Wi-Fi',
    () => fetchMock.mockResolvedValueOnce(new Response('<!doctype html><p>Sign in')),
    strings('network_error'),
  ],
  [
    'a network error for an incomplete response',
    () => fetchMock.mockResolvedValueOnce({ ok: true, text: () => Promise.reject(new TypeError('aborted')) }),
    strings('network_error'),
  ],
  [
    'a general message for an error without text',
    () => mockResponse(200, { errors: [{}] }),
    strings('unknown_error'),
  ],
  [
    'the status if the errors are not a list',
    () => mockResponse(500, { errors: { detail: 'Broken' } }),
    strings('request_failed', '500'),
  ],
])('shows and throws %s', async (_, prepare, message) => {
  prepare();
  await expect(apiRequest({ url: 'https://a.b' })).rejects.toThrow(message);
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error', body: message }));
  expect(authFailed).not.toHaveBeenCalled();

  prepare();
  await expect(apiRequest({ url: 'https://a.b' }, false)).rejects.toThrow(message);
  expect(toast).toHaveBeenCalledTimes(1);
});

test.each([
  [200, { data: { User: { pay: null } }, errors: [{ message: 'No money' }] }, false],
  [200, { data: { User: { pay: { success: true } } }, errors: [{ message: 'No name' }] }, true],
  [400, { data: { User: { pay: { success: true } } }, errors: [{ message: 'No name' }] }, true],
  [429, '<h1>Too many requests</h1>', false],
  [500, { errors: { detail: 'Broken' } }, true],
  [504, '<h1>Gateway timeout</h1>', true],
])('after status %i with %j, a mutation may have succeeded: %p', async (status, body, isDoubtful) => {
  mockResponse(status, body);
  const error = await apiRequest({ url: 'https://a.b' }).catch((failure) => failure);
  expect(mayHaveSucceeded(error)).toBe(isDoubtful);
});

test.each([
  ['stays offline', [true, true], false],
  ['comes online meanwhile', [true, false], true],
  ['goes offline meanwhile', [false, true], true],
])(
  'returns whether a failed mutation may have succeeded if the device %s',
  async (_, offline, isDoubtful) => {
    for (const isOffline of offline) jest.mocked(isKnownOffline).mockReturnValueOnce(isOffline);
    fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    const error = await apiRequest<Error>({ url: 'https://a.b' }).catch((reason: Error) => reason);
    expect(error.message).toBe(strings('network_error'));
    expect(mayHaveSucceeded(error)).toBe(isDoubtful);
  },
);

test.each([
  ['a request', () => apiRequest({ url: 'https://a.b' })],
  ['an upload', () => abortAfterTimeout((signal) => fetch('https://a.b', { signal }))],
])('aborts %s without a response after the timeout', async (_, send) => {
  fetchMock.mockReturnValueOnce(new Promise(() => {}));
  const failed = expect(send()).rejects.toThrow();
  const { signal } = fetchMock.mock.lastCall[1];
  await jest.advanceTimersByTimeAsync(60000);
  expect(signal.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(60000);
  await failed;
  expect(signal.aborted).toBe(true);
});

test.each([
  ['the URL', { url: 'https://a.b/auth-graphql?token=sent-login' }, 'sent-login'],
  ['a header', { url: 'https://a.b/graphql', headers: { token: 'sent-login' } }, 'sent-login'],
  ['the current session', { url: 'https://a.b/graphql' }, 'current-login'],
])('reports the rejected token from %s', async (_, request, token) => {
  mockResponse(401, { AuthError: true });
  const response = apiRequest(request);
  appConfig.tokens.auth.current = 'newer-login';
  await expect(response).rejects.toThrow();
  expect(authFailed.mock.calls).toEqual([[token, true]]);
  expect(toast).not.toHaveBeenCalled();
});

test('handles an auth error only after the current token refresh', async () => {
  let finishRefresh = () => {};
  const refresh = trackTokenRefresh(new Promise<void>((resolve) => (finishRefresh = resolve)));
  mockResponse(401, { AuthError: true });
  await expect(apiRequest({ url: 'https://a.b/auth-graphql?token=sent-login' })).rejects.toThrow();
  expect(authFailed).not.toHaveBeenCalled();
  finishRefresh();
  await refresh;
  expect(authFailed).toHaveBeenCalledTimes(1);
});

test('shows guests the message of an auth error', async () => {
  appConfig.tokens.auth.current = null;
  mockResponse(401, { AuthError: true, errors: [{ message: 'Sign in first' }] });
  await expect(apiRequest({ url: 'https://a.b/auth-graphql?token=null' })).rejects.toThrow();
  expect(authFailed).not.toHaveBeenCalled();
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ body: 'Sign in first' }));
});

test('logs no passwords, tokens, or keys', async () => {
  const url = 'https://a.b/auth-graphql?token=sent-login';
  const headers = { 'x-api-key': 'secret-key' };
  const body = { query: 'mutation login($pw: String) { User }', variables: { pw: 'secret-word' } };
  mockResponse(200, { data: { User: { token: 'secret-token' } } });
  await apiRequest({ url, headers, body });
  mockResponse(500, { errors: [{ message: 'Login sent-login failed' }], data: { token: 'secret-token' } });
  await apiRequest({ url, headers, body }).catch(() => undefined);
  mockResponse(200, { errors: [{ message: 'Refused' }] });
  await apiRequest({ url, headers, body: { id: 1, password: 'secret-word' } }).catch(() => undefined);
  jest.runAllTimers();

  expect(logText).not.toMatch(/secret-|sent-login/);
  expect(logText).toContain('mutation login');
  expect(logText).toContain('x-api-key');
  expect(logText).toContain('password');
});

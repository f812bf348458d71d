import { createHash } from 'node:crypto';
import { strings } from '@/app/texts';
import { isKnownOffline } from '@/platform/network';
import { toast } from '@/ui-kit';
import { appConfig, deviceInfo } from '../config';
import { trackTokenRefresh } from '../session';
import { settings } from '../settings';
import { abortAfterTimeout } from '../withTimeout';
import { apiRequest, defaultHeaders, mayHaveSucceeded, setAuthFailureHandler } from '.';

jest.mock('@/ui-kit', () => ({ toast: jest.fn() }));
jest.mock('@/platform/network', () => ({ isKnownOffline: jest.fn() }));

const authFailed = jest.fn();
const fetchMock = jest.fn();
let lines: string;

const answer = (status: number, body: unknown) =>
  fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  setAuthFailureHandler(authFailed);
  globalThis.fetch = fetchMock;
  appConfig.tokens.auth.current = 'current-login';
  lines = '';
  for (const level of ['info', 'warn', 'error', 'log'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => {
      lines += `${parts.join(' ')}\n`;
    });
  }
});

afterEach(() => jest.useRealTimers());

test('signs every request with its own time and the version', () => {
  const headers = defaultHeaders();
  const text = `${settings.requestConstant}|${headers['req-time']}|${deviceInfo.version}`;
  expect(headers['req-hash']).toBe(createHash('sha256').update(text).digest('hex'));
  expect(settings.requestConstant).toMatch(/^[0-9a-f]{40}$/);
});

test('names the device in plain letters, and only when its brand is known', () => {
  Object.assign(deviceInfo, { brand: '', model: 'One' });
  expect(defaultHeaders()).not.toHaveProperty('user-agent');
  Object.assign(deviceInfo, { brand: 'Acme', model: '' });
  expect(defaultHeaders()['user-agent']).toBe('okhttp/Brand:Acmez');
  Object.assign(deviceInfo, { model: 'One™' });
  expect(defaultHeaders()['user-agent']).toBe('okhttp/Brand:Acmez/Model:One');
});

test('returns the data, or the whole answer of a service without any', async () => {
  answer(200, { data: { Info: 1 } });
  await expect(apiRequest({ url: 'https://a.b/graphql', body: { query: '{a}' } })).resolves.toEqual({
    Info: 1,
  });
  answer(200, { city_id: 3 });
  await expect(apiRequest({ url: 'https://a.b/api', method: 'GET' })).resolves.toEqual({ city_id: 3 });
  expect(fetchMock.mock.lastCall[1]).not.toHaveProperty('body');
  expect(fetchMock.mock.lastCall[1].headers).toHaveProperty('req-hash');
});

test.each([
  ['an error in a good answer', () => answer(200, { errors: [{ message: 'Taken' }] }), 'Taken'],
  ['the message of an error status', () => answer(500, { errors: [{ message: 'Broken' }] }), 'Broken'],
  ['a status without a message', () => answer(502, 'bad'), strings('request_failed', '502')],
  [
    'no answer at all',
    () => fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch')),
    strings('network_error'),
  ],
  [
    'the page of a public Wi-Fi',
    () => fetchMock.mockResolvedValueOnce(new Response('<!doctype html><p>Sign in')),
    strings('network_error'),
  ],
  [
    'an answer that is cut off',
    () => fetchMock.mockResolvedValueOnce({ ok: true, text: () => Promise.reject(new TypeError('aborted')) }),
    strings('network_error'),
  ],
  ['an error without words', () => answer(200, { errors: [{}] }), strings('unknown_error')],
  [
    'a failure in place of its list',
    () => answer(500, { errors: { detail: 'Broken' } }),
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
])(
  'after a status of %i with %j an order may have been carried out: %p',
  async (status, body, isDoubtful) => {
    answer(status, body);
    const error = await apiRequest({ url: 'https://a.b' }).catch((failure) => failure);
    expect(mayHaveSucceeded(error)).toBe(isDoubtful);
  },
);

test.each([
  ['has none at all', [true, true], false],
  ['finds one on the way', [true, false], true],
  ['loses it on the way', [false, true], true],
])('without a connection an order is in doubt unless the device %s', async (_, offline, isDoubtful) => {
  for (const isOffline of offline) jest.mocked(isKnownOffline).mockReturnValueOnce(isOffline);
  fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const error = await apiRequest<Error>({ url: 'https://a.b' }).catch((reason: Error) => reason);
  expect(error.message).toBe(strings('network_error'));
  expect(mayHaveSucceeded(error)).toBe(isDoubtful);
});

test.each([
  ['a request', () => apiRequest({ url: 'https://a.b' })],
  ['a file', () => abortAfterTimeout((signal) => fetch('https://a.b', { signal }))],
])('%s that a dead line never answers is taken back', async (_, send) => {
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
  ['its address', { url: 'https://a.b/auth-graphql?token=sent-login' }, 'sent-login'],
  ['a header', { url: 'https://a.b/graphql', headers: { token: 'sent-login' } }, 'sent-login'],
  ['neither', { url: 'https://a.b/graphql' }, 'current-login'],
])('a refused login is the one that the request went out with: %s', async (_, request, token) => {
  answer(401, { AuthError: true });
  const asked = apiRequest(request);
  appConfig.tokens.auth.current = 'newer-login';
  await expect(asked).rejects.toThrow();
  expect(authFailed.mock.calls).toEqual([[token, true]]);
  expect(toast).not.toHaveBeenCalled();
});

test('the refusal of a login waits for the new one that is on its way', async () => {
  let arrive = () => {};
  const renewed = trackTokenRefresh(new Promise<void>((resolve) => (arrive = resolve)));
  answer(401, { AuthError: true });
  await expect(apiRequest({ url: 'https://a.b/auth-graphql?token=sent-login' })).rejects.toThrow();
  expect(authFailed).not.toHaveBeenCalled();
  arrive();
  await renewed;
  expect(authFailed).toHaveBeenCalledTimes(1);
});

test('a guest whom the server refuses is told why', async () => {
  appConfig.tokens.auth.current = null;
  answer(401, { AuthError: true, errors: [{ message: 'Sign in first' }] });
  await expect(apiRequest({ url: 'https://a.b/auth-graphql?token=null' })).rejects.toThrow();
  expect(authFailed).not.toHaveBeenCalled();
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ body: 'Sign in first' }));
});

test('no log line carries a credential', async () => {
  const url = 'https://a.b/auth-graphql?token=sent-login';
  const headers = { 'x-api-key': 'secret-key' };
  const body = { query: 'mutation login($pw: String) { User }', variables: { pw: 'secret-word' } };
  answer(200, { data: { User: { token: 'secret-token' } } });
  await apiRequest({ url, headers, body });
  answer(500, { errors: [{ message: 'Login sent-login failed' }], data: { token: 'secret-token' } });
  await apiRequest({ url, headers, body }).catch(() => undefined);
  answer(200, { errors: [{ message: 'Refused' }] });
  await apiRequest({ url, headers, body: { id: 1, password: 'secret-word' } }).catch(() => undefined);
  jest.runAllTimers();

  expect(lines).not.toMatch(/secret-|sent-login/);
  expect(lines).toContain('mutation login');
  expect(lines).toContain('x-api-key');
  expect(lines).toContain('password');
});

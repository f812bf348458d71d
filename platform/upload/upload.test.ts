import { UploadTask } from 'expo-file-system';
import { returnToApp, sendAppToBackground } from '@/testing/clock';
import { uploads } from '.';

const send = jest.spyOn(UploadTask.prototype, 'uploadAsync');
const broken = () => Promise.reject(new Error('Software caused connection abort'));
const answer = (status: number) => async () => ({ status, body: '', headers: {} });
const stored = answer(200);
const getUrl = jest.fn();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start(tries: (() => ReturnType<UploadTask['uploadAsync']>)[]) {
  send.mockReset();
  let address = 0;
  getUrl.mockReset().mockImplementation(async () => `https://store/${address++}`);
  for (const run of tries) send.mockImplementationOnce(run);
  const told: string[] = [];
  const file = { getUrl, path: '/hall.jpg', contentType: 'image/jpeg' };
  return { id: uploads.start(file, ({ type }) => told.push(type)), told };
}

test.each([
  ['a file whose line broke is sent once more', [broken, stored], 'completed'],
  ['and no third time', [broken, broken], 'error'],
  ['an address that has run out is replaced', [answer(403), stored], 'completed'],
  ['a refusal is told in the end', [answer(403), answer(403)], 'error'],
])('%s', async (_, tries, end) => {
  const { told } = start(tries);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([end]);
  const urls = send.mock.contexts.map((task) => (task as unknown as { _url: string })._url);
  expect(urls).toEqual(tries.map((_, order) => `https://store/${order}`));
});

test.each([
  ['sent when its user is back', false, 'completed', 4],
  ['forgotten when it was cancelled', true, 'cancelled', 3],
])('a file that Android cuts off whenever the app is put aside is %s', async (_, isCancelled, end, sent) => {
  const { id, told } = start([broken, broken, broken, stored]);
  for (let absence = 0; absence < 3; absence++) {
    sendAppToBackground();
    await jest.advanceTimersByTimeAsync(60_000);
    returnToApp();
    await jest.advanceTimersByTimeAsync(absence < 2 ? 4000 : 0);
  }
  expect(told).toEqual([]);
  if (isCancelled) await uploads.cancel(id);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([end]);
  expect(send).toHaveBeenCalledTimes(sent);
});

test('a file that is cancelled before it has an address is not sent', async () => {
  const { id, told } = start([stored]);
  await uploads.cancel(id);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual(['cancelled']);
  expect(send).not.toHaveBeenCalled();
});

let breakOff = () => {};
const cutOff = () => new Promise<never>((_, reject) => (breakOff = () => reject(new Error('Cancelled'))));

test.each([
  ['on its way', cutOff],
  ['between two tries', broken],
])('a file that is cancelled %s has ended at once, and asks for no other address', async (_, run) => {
  jest.spyOn(UploadTask.prototype, 'cancel').mockImplementationOnce(() => breakOff());
  const { id, told } = start([run]);
  await jest.advanceTimersByTimeAsync(1000);
  await uploads.cancel(id);
  expect(told).toEqual(['cancelled']);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual(['cancelled']);
  expect(getUrl).toHaveBeenCalledTimes(1);
});

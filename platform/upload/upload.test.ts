import { UploadTask } from 'expo-file-system';
import { returnToApp, sendAppToBackground } from '@/testing/clock';
import { uploads } from '.';

jest.mock('expo-crypto', () => jest.requireActual('node:crypto'));

const mockUpload = jest.spyOn(UploadTask.prototype, 'uploadAsync');
const failConnection = () => Promise.reject(new Error('Software caused connection abort'));
const respondWith = (status: number) => async () => ({ status, body: '', headers: {} });
const succeed = respondWith(200);
const getUrl = jest.fn();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function startUpload(attempts: (() => ReturnType<UploadTask['uploadAsync']>)[]) {
  mockUpload.mockReset();
  let urlCount = 0;
  getUrl.mockReset().mockImplementation(async () => `https://store/${urlCount++}`);
  for (const attempt of attempts) mockUpload.mockImplementationOnce(attempt);
  const events: string[] = [];
  const file = { getUrl, path: '/hall.jpg', contentType: 'image/jpeg' };
  return { id: uploads.start(file, ({ type }) => events.push(type)), events };
}

test.each([
  ['retries once after a network error', [failConnection, succeed], 'completed'],
  ['reports an error after a second network error', [failConnection, failConnection], 'error'],
  ['requests a new URL if the old URL has expired', [respondWith(403), succeed], 'completed'],
  ['reports an error if the file is rejected twice', [respondWith(403), respondWith(403)], 'error'],
])('%s', async (_, attempts, lastEvent) => {
  const { events } = startUpload(attempts);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(events).toEqual([lastEvent]);
  const urls = mockUpload.mock.contexts.map((task) => (task as unknown as { _url: string })._url);
  expect(urls).toEqual(attempts.map((_, index) => `https://store/${index}`));
});

test.each([
  ['uploads a file when the user returns', false, 'completed', 4],
  ['does not upload a cancelled file', true, 'cancelled', 3],
])(
  '%s if Android has cut off the upload in the background',
  async (_, isCancelled, lastEvent, uploadCount) => {
    const { id, events } = startUpload([failConnection, failConnection, failConnection, succeed]);
    for (let absence = 0; absence < 3; absence++) {
      sendAppToBackground();
      await jest.advanceTimersByTimeAsync(60_000);
      returnToApp();
      await jest.advanceTimersByTimeAsync(absence < 2 ? 4000 : 0);
    }
    expect(events).toEqual([]);
    if (isCancelled) uploads.cancel(id);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(events).toEqual([lastEvent]);
    expect(mockUpload).toHaveBeenCalledTimes(uploadCount);
  },
);

test('sends photos one after another, and other files at once', async () => {
  let endUploads = () => {};
  const uploadsEnded = new Promise<void>((resolve) => (endUploads = resolve));
  mockUpload.mockReset().mockImplementation(() => uploadsEnded.then(succeed));
  getUrl.mockReset().mockResolvedValue('https://store/');
  for (const contentType of ['image/jpeg', 'image/jpeg', 'video/mp4'])
    uploads.start({ getUrl, path: '/file', contentType }, () => undefined);
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockUpload).toHaveBeenCalledTimes(2);
  endUploads();
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockUpload).toHaveBeenCalledTimes(3);
});

test('does not send a file that is cancelled before it has an upload URL', async () => {
  const { id, events } = startUpload([succeed]);
  uploads.cancel(id);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(events).toEqual(['cancelled']);
  expect(mockUpload).not.toHaveBeenCalled();
});

let rejectUpload = () => {};
const runUntilCancelled = () =>
  new Promise<never>((_, reject) => (rejectUpload = () => reject(new Error('Cancelled'))));

test.each([
  ['during an attempt', runUntilCancelled],
  ['between two attempts', failConnection],
])('an upload that is cancelled %s ends at once, and requests no other URL', async (_, attempt) => {
  jest.spyOn(UploadTask.prototype, 'cancel').mockImplementationOnce(() => rejectUpload());
  const { id, events } = startUpload([attempt]);
  await jest.advanceTimersByTimeAsync(1000);
  uploads.cancel(id);
  expect(events).toEqual(['cancelled']);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(events).toEqual(['cancelled']);
  expect(getUrl).toHaveBeenCalledTimes(1);
});

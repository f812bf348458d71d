import { UploadTask } from 'expo-file-system';
import { comeBack, putAppAside } from '@/testing/clock';
import { uploads } from '.';

const send = jest.spyOn(UploadTask.prototype, 'uploadAsync');
const broken = () => Promise.reject(new Error('Software caused connection abort'));
const answer = (status: number) => async () => ({ status, body: '', headers: {} });
const stored = answer(200);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start(tries: (() => ReturnType<UploadTask['uploadAsync']>)[]) {
  send.mockReset();
  for (const run of tries) send.mockImplementationOnce(run);
  const told: string[] = [];
  const file = { url: 'https://store/put', path: '/hall.jpg', contentType: 'image/jpeg' };
  return { id: uploads.start(file, ({ type }) => told.push(type)), told };
}

test.each([
  ['a file whose line broke is sent once more', [broken, stored], 'completed'],
  ['and no third time', [broken, broken], 'error'],
  ['nor is one that was refused', [answer(403)], 'error'],
])('%s', async (_, tries, end) => {
  const { told } = start(tries);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([end]);
  expect(send).toHaveBeenCalledTimes(tries.length);
});

test.each([
  ['sent when its user is back', false, 'completed', 4],
  ['forgotten when it was cancelled', true, 'cancelled', 3],
])('a file that Android cuts off whenever the app is put aside is %s', async (_, isCancelled, end, sent) => {
  const { id, told } = start([broken, broken, broken, stored]);
  for (let absence = 0; absence < 3; absence++) {
    putAppAside();
    await jest.advanceTimersByTimeAsync(60_000);
    comeBack();
    await jest.advanceTimersByTimeAsync(absence < 2 ? 4000 : 0);
  }
  expect(told).toEqual([]);
  if (isCancelled) await uploads.cancel(id);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([end]);
  expect(send).toHaveBeenCalledTimes(sent);
});

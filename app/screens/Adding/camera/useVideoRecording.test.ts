/*
 * Drives the hook with a fake camera and fake timers. Jest's fake timers also replace `Date.now`,
 * so advancing them moves the hook's count and the camera's reported duration together. `press`
 * calls the current `toggle`, which is `record` or `stop` depending on the hook's last render.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { VideoRecording } from '@/platform/camera';
import { toast } from '@/ui-kit';
import { useVideoRecording } from './useVideoRecording';

jest.mock('@/ui-kit', () => ({ toast: jest.fn() }));
jest.mock('@/app/state', () => ({ MAX_DURATION: 60 }));

const seconds = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 1000));

function setUp() {
  jest.useFakeTimers();
  // The `toast` mock is shared by the whole module, so its calls from an earlier test must not be
  // counted.
  jest.mocked(toast).mockClear();
  const keep = jest.fn();
  let end: (recording: VideoRecording) => void;
  let started = 0;
  const camera = {
    record: () =>
      new Promise<VideoRecording>((resolve) => {
        started = Date.now();
        end = resolve;
      }),
    // `end` is assigned when `record` runs, so a recording must have been started before `stop` is
    // called.
    stop: () => end({ path: 'film.mp4', mime: 'video/mp4', duration: (Date.now() - started) / 1000 }),
  };
  const ref = { current: camera };
  const hook = renderHook(() => useVideoRecording(ref, keep)).result;
  const press = () =>
    act(async () => {
      hook.current.toggle();
    });
  return { hook, press, keep };
}

test('keeps a recording that the user stops, and counts the next one from 0', async () => {
  const { hook, press, keep } = setUp();
  await press();
  await seconds(45);
  expect(hook.current).toMatchObject({ isRecording: true, seconds: 45 });
  await press();
  expect(keep).toHaveBeenCalledWith({ path: 'film.mp4', mime: 'video/mp4', duration: 45 });
  await press();
  expect(hook.current).toMatchObject({ isRecording: true, seconds: 0 });
});

test('stops and discards a recording that is too long', async () => {
  const { hook, press, keep } = setUp();
  await press();
  // The hook stops at 62 seconds. One more second shows that the toast doesn't repeat.
  await seconds(63);
  expect(hook.current).toMatchObject({ isRecording: false, seconds: 0 });
  expect(toast).toHaveBeenCalledTimes(1);
  expect(keep).not.toHaveBeenCalled();
});

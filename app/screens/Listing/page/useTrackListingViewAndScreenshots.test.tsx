import { renderHook } from '@testing-library/react-native';
import { increment } from '@/app/api/listing';
import type { ShownListing } from '@/app/domain';
import { useTrackListingViewAndScreenshots } from './useTrackListingViewAndScreenshots';

jest.mock('@/app/api/listing', () => ({ increment: jest.fn(async () => true) }));
jest.mock('@/platform/analytics', () => ({
  analytics: { logScreenView: jest.fn(), logEvent: jest.fn() },
}));
jest.mock('@/platform/screenshots', () => ({ onScreenshot: () => () => undefined }));

const listing = (id: number) => ({ id, category: 3 }) as ShownListing;
const counted = () => jest.mocked(increment).mock.calls.map(([{ id, type }]) => `${id} ${type}`);

test('reports the viewing time of each listing up to four times', () => {
  jest.useFakeTimers();
  const { rerender, unmount } = renderHook(
    (current: ShownListing) => useTrackListingViewAndScreenshots(current),
    {
      initialProps: listing(1),
    },
  );
  jest.advanceTimersByTime(70000);
  // The full record of the same listing arrives. The viewing time continues.
  rerender(listing(1));
  rerender(listing(2));
  jest.advanceTimersByTime(150000);
  unmount();
  jest.advanceTimersByTime(60000);

  expect(counted()).toEqual([
    '1 session_30_seconds',
    '1 session_60_seconds',
    '2 session_30_seconds',
    '2 session_60_seconds',
    '2 session_90_seconds',
    '2 session_120_seconds',
  ]);
});

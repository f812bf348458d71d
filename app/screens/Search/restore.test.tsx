import { act, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { CATEGORY_ALL_FOR_SALE } from '@/app/domain';
import { updateCategory, updateSingleDailyRentFilter } from '@/app/state';
import { storage } from '@/platform/storage';
import { startClient } from '@/testing/client';
import { setClock, wakeAt } from '@/testing/clock';

afterEach(() => jest.useRealTimers());

const filter = () => appStore.getState().filter;
const found = () => appStore.getState().listing.list.length;

test('a stored search that no longer fits does not leave the map empty', async () => {
  await storage.setItem('last_category', '3');
  await storage.setItem('last_filters', JSON.stringify({ furnished: [1, 2], removed: 1, beds: 3 }));
  await startClient();
  await waitFor(() => expect(found()).toBeGreaterThan(0));
  expect(filter()).toMatchObject({ category: 3, filters: { beds: 3 } });

  // One that the server no longer has.
  act(() => appStore.dispatch(updateCategory({ category: 77 })));
  await waitFor(() => expect(filter().category).toBe(CATEGORY_ALL_FOR_SALE));
  await waitFor(() => expect(found()).toBeGreaterThan(0));
});

test('a stay is searched for until its first day is over', async () => {
  setClock(new Date(2030, 4, 4, 23, 50));
  await startClient();
  act(() => {
    for (const [key, day] of Object.entries({ bookingCheckInTimestamp: 4, bookingCheckOutTimestamp: 8 })) {
      appStore.dispatch(updateSingleDailyRentFilter({ key: key as never, value: Date.UTC(2030, 4, day) }));
    }
  });
  wakeAt(new Date(2030, 4, 4, 23, 59));
  expect(filter().dailyRentFilter?.bookingCheckOutTimestamp).toBe(Date.UTC(2030, 4, 8));
  wakeAt(new Date(2030, 4, 5, 0, 1));
  await waitFor(() => expect(filter().dailyRentFilter).toEqual({ availability: 1 }));
});

import { act, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { CATEGORY_ALL_FOR_SALE } from '@/app/domain';
import { updateCategory, updateSingleDailyRentFilter } from '@/app/state';
import { storage } from '@/platform/storage';
import { setClock, wakePhoneAt } from '@/testing/clock';
import { renderApp } from '@/testing/renderApp';

afterEach(() => jest.useRealTimers());

const filter = () => appStore.getState().filter;
const countListings = () => appStore.getState().listing.list.length;

test('shows listings even if the stored search is outdated', async () => {
  await storage.setItem('last_category', '3');
  await storage.setItem('last_filters', JSON.stringify({ furnished: [1, 2], removed: 1, beds: 3 }));
  await renderApp();
  await waitFor(() => expect(countListings()).toBeGreaterThan(0));
  expect(filter()).toMatchObject({ category: 3, filters: { beds: 3 } });

  // A category that the server no longer has.
  act(() => appStore.dispatch(updateCategory({ category: 77 })));
  await waitFor(() => expect(filter().category).toBe(CATEGORY_ALL_FOR_SALE));
  await waitFor(() => expect(countListings()).toBeGreaterThan(0));
});

test('keeps the dates of a daily rent search until the check-in date has passed', async () => {
  setClock(new Date(2030, 4, 4, 23, 50));
  await renderApp();
  act(() => {
    for (const [key, day] of Object.entries({ bookingCheckInTimestamp: 4, bookingCheckOutTimestamp: 8 })) {
      appStore.dispatch(updateSingleDailyRentFilter({ key: key as never, value: Date.UTC(2030, 4, day) }));
    }
  });
  wakePhoneAt(new Date(2030, 4, 4, 23, 59));
  expect(filter().dailyRentFilter?.bookingCheckOutTimestamp).toBe(Date.UTC(2030, 4, 8));
  wakePhoneAt(new Date(2030, 4, 5, 0, 1));
  await waitFor(() => expect(filter().dailyRentFilter).toEqual({ availability: 1 }));
});

import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import {
  getBookingPriceWithDiscount,
  getReservedDatesPublic,
  initiateListingReservation,
} from '@/app/api/dailyRent';
import { queryClient } from '@/app/core/queryClient';
import { setClock, wakePhoneAt } from '@/testing/clock';
import { showDialog } from '@/ui-kit';
import { formatToDateData } from './dates';
import { useBookingDates } from './useBookingDates';

jest.mock('@/app/api/dailyRent');
jest.mock('@/app/core/navigation', () => ({
  useAppNavigation: () => ({ goBack: jest.fn() }),
  useGetIsCurrentScreen: () => () => true,
}));
jest.mock('@/app/core/store', () => ({
  appStore: { getState: () => ({ auth: {}, general: { referralCode: 'R7' } }) },
}));
jest.mock('@/app/state', () => ({
  useUserQueryKey: (key: unknown[]) => key,
  useUser: () => ({ user: { user_id: 5 } }),
}));
jest.mock('@/ui-kit', () => ({
  ...jest.requireActual('@/ui-kit/theme'),
  ...jest.requireActual('@/ui-kit/calendar'),
  showDialog: jest.fn(),
  hideErrorToast: jest.fn(),
  toast: jest.fn(),
}));

const day = (date: string) => formatToDateData(Date.parse(date));
const price = (discounted_price: number) => ({ total_price: 900, discounted_price, discount_reason: null });
const onDateUnavailable = jest.fn();
const onNextSuccess = jest.fn();

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

async function choose(...stay: string[]) {
  const [checkInDate, checkOutDate] = stay.map(day);
  const { result } = renderHook(
    () => useBookingDates({ listingId: 1, onDateUnavailable, onNextSuccess, checkInDate, checkOutDate }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return {
    current: () => result.current,
    tap: (date: string) => act(() => result.current.onDaySelected(day(date))),
    stay: () => [result.current.firstDateSelection, result.current.secondDateSelection].map((d) => d?.day),
  };
}

beforeEach(() => {
  setClock(new Date(2030, 4, 1));
  queryClient.clear();
  jest.clearAllMocks();
  jest.mocked(getReservedDatesPublic).mockResolvedValue([{ reserved_date: Date.parse('2030-05-09') }]);
  jest.mocked(getBookingPriceWithDiscount).mockResolvedValue(price(800));
  jest.mocked(initiateListingReservation).mockResolvedValue(true);
});
afterAll(() => queryClient.clear());

test('check-in and check-out are sorted, and a booked day cannot be the check-in day', async () => {
  const booking = await choose();
  booking.tap('2030-05-09');
  expect(booking.stay()).toEqual([undefined, undefined]);
  booking.tap('2030-05-06');
  booking.tap('2030-05-04');
  expect(booking.stay()).toEqual([4, 6]);
  booking.tap('2030-05-07');
  booking.tap('2030-05-09');
  expect(booking.stay()).toEqual([7, 9]);
  expect(onDateUnavailable).not.toHaveBeenCalled();
});

test.each([
  ['a day between them', '2030-05-05', '2030-05-12'],
  ['the first day', '2030-05-09', '2030-05-12'],
])('dates from another screen are cleared when %s is booked', async (_, from, to) => {
  const booking = await choose(from, to);
  await waitFor(() => expect(onDateUnavailable).toHaveBeenCalledTimes(1));
  expect(booking.stay()).toEqual([undefined, undefined]);
  expect(booking.current().requireStay()).toBeUndefined();
});

test('the bookable days follow the current time while the app stays open', async () => {
  setClock(new Date(2030, 4, 4, 20, 59));
  const booking = await choose('2030-05-04', '2030-05-06');
  const limits = () => [booking.current().todayDate, booking.current().maxDate];
  expect(limits()).toEqual(['2030-05-04', '2030-08-04']);
  // From 9 p.m. on, today can't be chosen for check-in anymore, but an earlier choice stays valid.
  wakePhoneAt(new Date(2030, 4, 4, 21));
  expect(limits()).toEqual(['2030-05-05', '2030-08-04']);
  expect(booking.stay()).toEqual([4, 6]);

  wakePhoneAt(new Date(2030, 4, 5, 8));
  expect(limits()).toEqual(['2030-05-05', '2030-08-05']);
  expect(onDateUnavailable).toHaveBeenCalledTimes(1);
  expect(booking.stay()).toEqual([undefined, undefined]);
  expect(booking.current().requireStay()).toBeUndefined();
  jest.useRealTimers();
});

test('the reservation continues only if the price has not changed', async () => {
  const booking = await choose('2030-05-05', '2030-05-08');
  await waitFor(() => expect(booking.current().calculatedPrice).toEqual(price(800)));

  act(() => booking.current().onNext());
  await waitFor(() => expect(onNextSuccess).toHaveBeenCalledWith(price(800)));
  expect(initiateListingReservation).toHaveBeenCalledWith({
    listing_id: 1,
    start_date: Date.parse('2030-05-05'),
    end_date: Date.parse('2030-05-08'),
    referral_code: 'R7',
  });

  jest.mocked(getBookingPriceWithDiscount).mockResolvedValue(price(850));
  act(() => booking.current().onNext());
  await waitFor(() => expect(showDialog).toHaveBeenCalledTimes(1));
  expect(jest.mocked(showDialog).mock.calls[0]?.[0].message).toContain('850');
  expect(onNextSuccess).toHaveBeenCalledTimes(1);
});

test('the reservation uses the shown price if the response has no price, and stops if the request fails', async () => {
  const booking = await choose('2030-05-05', '2030-05-08');
  await waitFor(() => expect(booking.current().calculatedPrice).toEqual(price(800)));
  const press = async () => {
    const { length } = jest.mocked(getBookingPriceWithDiscount).mock.calls;
    act(() => booking.current().onNext());
    await waitFor(() => expect(getBookingPriceWithDiscount).toHaveBeenCalledTimes(length + 1));
    await waitFor(() => expect(booking.current().isVerifyLoading).toBe(false));
  };
  jest.mocked(getBookingPriceWithDiscount).mockRejectedValue(new Error('down'));
  await press();
  expect(onNextSuccess).not.toHaveBeenCalled();

  jest.mocked(getBookingPriceWithDiscount).mockResolvedValue(null);
  await press();
  expect(onNextSuccess).toHaveBeenCalledWith(price(800));
  expect(showDialog).not.toHaveBeenCalled();
});

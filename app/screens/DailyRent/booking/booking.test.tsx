import AsyncStorage from '@react-native-async-storage/async-storage';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getReservedDatesPublic } from '@/app/api/dailyRent';
import {
  BookingCalendarBottomModal,
  formatToDateData,
  getReservedDaysQueryKey,
} from '@/app/components/booking';
import { appConfig } from '@/app/core/config';
import { navigationRef, type RouteParams } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { setClock } from '@/testing/clock';
import { getDailyRentalOfTestOwner } from '@/testing/dailyRental';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { BookingConfirmationScreen } from './BookingConfirmationScreen';
import { formatCancellationDeadline } from './formatCancellationDeadline';

const DAY = 86400000;

test.each([
  ['without a grace period', 0, 4, 'Nonrefundable'],
  ['before the grace period', 3, 4, 'Until 2030/03/07'],
  ['within the grace period', 3, 2.9, 'Nonrefundable'],
])('shows whether a stay is refundable %s', (_, gracePeriod, daysLeft, text) => {
  appConfig.lang = 'en';
  const checkIn = Date.parse('2030-03-10');
  expect(formatCancellationDeadline(checkIn, gracePeriod, checkIn - daysLeft * DAY)).toBe(text);
  appConfig.lang = 'ar';
});

// A Sunday after all bookings in the sample data, so its night is free.
const sunday = Math.ceil(Date.now() / DAY / 7 + 12) * 7 * DAY + 3 * DAY;

async function openSummary(points: number, day = sunday) {
  await AsyncStorage.clear();
  server.person('seeker').points_balance = points;
  const listing = await getDailyRentalOfTestOwner(9);
  const [checkInDate, checkOutDate] = [day, day + DAY].map(formatToDateData);
  return renderWithProviders(<BookingConfirmationScreen />, {
    as: 'seeker',
    route: 'BookingConfirmationScreen',
    params: { listing, checkInDate, checkOutDate },
  });
}

function respondWithPrice(discounted_price?: number, total_price = discounted_price) {
  const getCalculatedBookingPriceWithDiscount = { total_price, discounted_price };
  const body = JSON.stringify({ data: { DailyRenting: { getCalculatedBookingPriceWithDiscount } } });
  return server.fail({ match: 'getCalculatedBookingPriceWithDiscount', body, once: true });
}

async function changePrice(...price: Parameters<typeof respondWithPrice>) {
  await respondWithPrice(...price);
  await act(() => queryClient.refetchQueries({ queryKey: ['getCalculatedBookingPriceWithDiscount'] }));
}

const payFromWallet = async () => {
  await screen.findByText(/^9 /);
  await tap('pay_from_wallet');
};

test('charges 900 wallet points for a stay of 9 riyals, and charges them only once', async () => {
  const { opened } = await openSummary(899);
  await payFromWallet();
  await tap('topup');
  expect(opened).toEqual([{ name: 'AddWalletBalanceScreen' }]);

  server.person('seeker').points_balance = 900;
  await act(() => fetchAuthState());
  await payFromWallet();
  // The price may change while the dialog is open. The guest pays the price that the dialog shows.
  await changePrice(5);
  await screen.findByText(/^5 /);
  const confirm = await screen.findByRole('button', { name: strings('confirm') });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await waitFor(() => expect(opened.at(-1)?.name).toBe('PaymentSuccessScreen'));

  const payments = await server.requests('makePointsPayment');
  expect(payments.map(({ variables }) => variables)).toEqual([
    { transaction_type: 41, payload: expect.stringContaining(`"start_date":${sunday}`), custom_amount: 900 },
  ]);
  expect(server.person('seeker').points_balance).toBe(0);
  const reserved = await getReservedDatesPublic({ id: (await getDailyRentalOfTestOwner()).id });
  expect(reserved?.map((day) => day.reserved_date)).toContain(sunday);
  // After the payment, the screen offers to continue, but not to pay again.
  await screen.findByRole('button', { name: strings('continue') });
  for (const button of ['pay_from_wallet', 'pay_from_card'] as const) {
    expect(screen.queryByRole('button', { name: strings(button) })).toBeNull();
  }
});

test('accepts wallet points that were added after the screen was opened', async () => {
  await server.reset();
  const { opened } = await openSummary(0);
  server.person('seeker').points_balance = 900;
  await payFromWallet();
  await tap('confirm');
  await waitFor(() => expect(opened.at(-1)?.name).toBe('PaymentSuccessScreen'));
});

test('shows no dialog if the user leaves the screen while the balance reloads', async () => {
  await server.reset();
  await openSummary(0);
  await screen.findByText(/^9 /);
  const release = await server.hold('User.get');
  const requestCount = (await server.requests('User.get')).length;
  await tap('pay_from_wallet');
  await waitFor(async () => expect(await server.requests('User.get')).toHaveLength(requestCount + 1));
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  act(() => navigationRef.dispatch(StackActions.push(String(name), params)));
  await release();
  expect(screen.queryByText(new RegExp(strings('insufficient_points_title')))).toBeNull();
});

test.each([0, undefined])('disables both payment buttons when the price is %s', async (price) => {
  await server.reset();
  await openSummary(900);
  await screen.findByText(/^9 /);
  await changePrice(price, 900);
  for (const button of ['pay_from_wallet', 'pay_from_card'] as const) {
    expect(await screen.findByRole('button', { name: strings(button), disabled: true })).toBeTruthy();
  }
  expect(screen.queryByText(/NaN|-900/)).toBeNull();
});

test('finds a paid stay among the bookings after a lost response, and does not charge twice', async () => {
  await server.reset();
  const { opened } = await openSummary(1800);
  await server.fail({ match: 'makePointsPayment', isLost: true, once: true });
  await payFromWallet();
  await tap('confirm');
  await screen.findByText(strings('maybe_charged'));

  await payFromWallet();
  await tap('confirm');
  await waitFor(() => expect(opened.at(-1)?.name).toBe('PaymentSuccessScreen'));
  expect(await server.requests('makePointsPayment')).toHaveLength(1);
  expect(server.person('seeker').points_balance).toBe(900);
});

test('finds the paid stay instead of offering a top-up if the lost payment used the last points', async () => {
  await server.reset();
  const { opened } = await openSummary(900);
  await payFromWallet();
  await server.fail({ match: 'makePointsPayment', isLost: true, once: true });
  await tap('confirm');
  await screen.findByText(strings('maybe_charged'));
  await waitFor(() => expect(appStore.getState().auth.user?.points_balance).toBe(0));
  await payFromWallet();
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual(['PaymentSuccessScreen']));
});

test('shows that the dates are taken if another guest books them before the payment', async () => {
  await server.reset();
  await openSummary(900);
  const { id } = await getDailyRentalOfTestOwner();
  await payFromWallet();
  server.addBooking(id, sunday);
  await tap('confirm');
  await screen.findByText(strings('booking_date_unavailable'));
  expect(server.person('seeker').points_balance).toBe(900);
});

test('does not search for an earlier payment while a payment is in progress', async () => {
  await server.reset();
  await openSummary(900);
  const { id } = await getDailyRentalOfTestOwner();
  await payFromWallet();
  const release = await server.hold('makePointsPayment');
  await tap('confirm');
  await waitFor(async () => expect(await server.requests('makePointsPayment')).toHaveLength(1));
  const searchCount = (await server.requests('getMyBookingRecords')).length;
  server.addBooking(id, sunday);
  await act(() => queryClient.refetchQueries({ queryKey: getReservedDaysQueryKey(id) }));
  await release();
  expect(await server.requests('getMyBookingRecords')).toHaveLength(searchCount);
});

test('shows at each press that another guest has booked the dates', async () => {
  await server.reset();
  const day = sunday + 21 * DAY;
  await openSummary(900, day);
  const { id } = await getDailyRentalOfTestOwner();
  await screen.findByText(/^9 /);
  server.addBooking(id, day);
  await act(() => queryClient.refetchQueries({ queryKey: getReservedDaysQueryKey(id) }));
  for (const _ of ['told', 'pressed', 'pressed again']) {
    await screen.findByText(strings('booking_date_unavailable'));
    await tap('ok');
    await waitFor(() => expect(screen.queryByText(strings('booking_date_unavailable'))).toBeNull());
    await tap('pay_from_card');
  }
});

test('formats a price that the host has changed like all other prices', async () => {
  await server.reset();
  await openSummary(0);
  await screen.findByText(/^9 /);
  await respondWithPrice(2200);
  await tap('pay_from_card');
  await screen.findByText(strings('booking_price_changed', { newPrice: '2,200 ريال' }));
});

test('rejects a payment if the first day ended while the checkout was open', async () => {
  await server.reset();
  const { opened } = await openSummary(0);
  await screen.findByText(/^9 /);
  await tap('pay_from_card');
  await waitFor(() => expect(opened.at(-1)?.name).toBe('PaymentMethodScreen'));
  const checkout = opened.at(-1)?.params as RouteParams['PaymentMethodScreen'] | undefined;
  expect(await checkout?.objection?.()).toBeUndefined();
  await server.fail({ match: 'getCalculatedBookingPriceWithDiscount', body: '{"data":{}}', once: true });
  await expect(checkout?.objection?.()).rejects.toThrow();
  setClock(new Date(sunday + 2 * DAY));
  expect(await checkout?.objection?.()).toMatchObject({ reason: strings('booking_date_unavailable') });
  jest.useRealTimers();
});

test('does not pay if the guest leaves the screen while an earlier payment is searched for', async () => {
  await server.reset();
  await openSummary(1800);
  await server.fail({ match: 'makePointsPayment', status: 502, once: true });
  await payFromWallet();
  await tap('confirm');
  await waitFor(async () => expect(await server.requests('makePointsPayment')).toHaveLength(1));
  await payFromWallet();
  await tap('confirm');
  await screen.findByRole('button', { name: strings('pay_again') });
  const searchCount = (await server.requests('getMyBookingRecords')).length;
  const release = await server.hold('getMyBookingRecords');
  await tap('pay_again');
  await waitFor(async () =>
    expect((await server.requests('getMyBookingRecords')).length).toBeGreaterThan(searchCount),
  );
  screen.unmount();
  await release();
  expect(await server.requests('makePointsPayment')).toHaveLength(1);
});

test('shows on the listing that the dates are taken if the guest has not paid', async () => {
  await server.reset();
  const day = sunday + 14 * DAY;
  await openSummary(900, day);
  await payFromWallet();
  await tap('cancel');
  screen.unmount();

  const listing = await getDailyRentalOfTestOwner();
  server.addBooking(listing.id, day);
  const props = { listing, visible: false, onDismiss: jest.fn(), onDateRangeSelected: jest.fn() };
  await renderWithProviders(
    <BookingCalendarBottomModal {...props} selectedDatesTimestamp={[day, day + DAY]} />,
    {
      as: 'seeker',
    },
  );
  expect(await screen.findByText(strings('booking_date_unavailable'))).toBeTruthy();
});

test('does not show on the listing that the dates are taken if the guest may have paid for them', async () => {
  await server.reset();
  await openSummary(900);
  await server.fail({ match: 'makePointsPayment', isLost: true, once: true });
  await payFromWallet();
  await tap('confirm');
  await screen.findByText(strings('maybe_charged'));
  screen.unmount();

  const listing = await getDailyRentalOfTestOwner();
  const nextSunday = sunday + 7 * DAY;
  server.addBooking(listing.id, nextSunday);
  for (const [day, noticeCount] of [
    [sunday, 0],
    [nextSunday, 1],
  ] as const) {
    const onDateRangeSelected = jest.fn();
    const props = { listing, visible: false, onDismiss: jest.fn(), onDateRangeSelected };
    await renderWithProviders(
      <BookingCalendarBottomModal {...props} selectedDatesTimestamp={[day, day + DAY]} />,
      {
        as: 'seeker',
      },
    );
    await waitFor(() =>
      expect(onDateRangeSelected).toHaveBeenLastCalledWith(undefined, undefined, expect.anything()),
    );
    expect(screen.queryAllByText(strings('booking_date_unavailable'))).toHaveLength(noticeCount);
    screen.unmount();
  }
});

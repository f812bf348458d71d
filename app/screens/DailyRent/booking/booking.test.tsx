import AsyncStorage from '@react-native-async-storage/async-storage';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getReservedDatesPublic } from '@/app/api/dailyRent';
import { BookingCalendarBottomModal, formatToDateData, reservedDaysKey } from '@/app/components/booking';
import { appConfig } from '@/app/core/config';
import { navigationRef, type RouteParams } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { setClock } from '@/testing/clock';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { ownUnit } from '@/testing/ownUnit';
import { server } from '@/testing/server';
import { BookingConfirmationScreen } from './BookingConfirmationScreen';
import { writeCancellation } from './cancellation';

const DAY = 86400000;

test.each([
  ['without a grace period', 0, 4, 'Nonrefundable'],
  ['before the grace period', 3, 4, 'Until 2030/03/07'],
  ['within it', 3, 2.9, 'Nonrefundable'],
])('a stay that is cancelled %s', (_, gracePeriod, daysLeft, text) => {
  appConfig.lang = 'en';
  const checkIn = Date.parse('2030-03-10');
  expect(writeCancellation(checkIn, gracePeriod, checkIn - daysLeft * DAY)).toBe(text);
  appConfig.lang = 'ar';
});

// A quiet Sunday that nobody has booked: beyond all sample bookings.
const sunday = Math.ceil(Date.now() / DAY / 7 + 12) * 7 * DAY + 3 * DAY;

async function openSummary(points: number, day = sunday) {
  await AsyncStorage.clear();
  server.person('seeker').points_balance = points;
  const listing = await ownUnit(9);
  const [checkInDate, checkOutDate] = [day, day + DAY].map(formatToDateData);
  return draw(<BookingConfirmationScreen />, {
    as: 'seeker',
    route: 'BookingConfirmationScreen',
    params: { listing, checkInDate, checkOutDate },
  });
}

function answerPrice(discounted_price?: number, total_price = discounted_price) {
  const getCalculatedBookingPriceWithDiscount = { total_price, discounted_price };
  const body = JSON.stringify({ data: { DailyRenting: { getCalculatedBookingPriceWithDiscount } } });
  return server.fail({ match: 'getCalculatedBookingPriceWithDiscount', body, once: true });
}

async function changePrice(...price: Parameters<typeof answerPrice>) {
  await answerPrice(...price);
  await act(() => queryClient.refetchQueries({ queryKey: ['getCalculatedBookingPriceWithDiscount'] }));
}

const pressWallet = async () => {
  await screen.findByText(/^9 /);
  await tap('pay_from_wallet');
};

test('a stay for 9 riyals needs 900 points, and takes them once', async () => {
  const { opened } = await openSummary(899);
  await pressWallet();
  await tap('topup');
  expect(opened).toEqual([{ name: 'AddWalletBalanceScreen' }]);

  server.person('seeker').points_balance = 900;
  await act(() => fetchAuthState());
  await pressWallet();
  // The price that the guest has agreed to is taken, not one that comes while the dialog is open.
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
  const reserved = await getReservedDatesPublic({ id: (await ownUnit()).id });
  expect(reserved?.map((day) => day.reserved_date)).toContain(sunday);
  // What is paid leads on, and can't be paid again.
  await screen.findByRole('button', { name: strings('continue') });
  for (const way of ['pay_from_wallet', 'pay_from_card'] as const) {
    expect(screen.queryByRole('button', { name: strings(way) })).toBeNull();
  }
});

test('money that has come in meanwhile pays for a stay', async () => {
  await server.reset();
  const { opened } = await openSummary(0);
  server.person('seeker').points_balance = 900;
  await pressWallet();
  await tap('confirm');
  await waitFor(() => expect(opened.at(-1)?.name).toBe('PaymentSuccessScreen'));
});

test('who has left while the balance was read anew is asked nothing on the next page', async () => {
  await server.reset();
  await openSummary(0);
  await screen.findByText(/^9 /);
  const answer = await server.hold('User.get');
  const asked = (await server.requests('User.get')).length;
  await tap('pay_from_wallet');
  await waitFor(async () => expect(await server.requests('User.get')).toHaveLength(asked + 1));
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  act(() => navigationRef.dispatch(StackActions.push(String(name), params)));
  await answer();
  expect(screen.queryByText(new RegExp(strings('insufficient_points_title')))).toBeNull();
});

test.each([0, undefined])('nobody pays for a stay whose price is %s', async (price) => {
  await server.reset();
  await openSummary(900);
  await screen.findByText(/^9 /);
  await changePrice(price, 900);
  for (const way of ['pay_from_wallet', 'pay_from_card'] as const) {
    expect(await screen.findByRole('button', { name: strings(way), disabled: true })).toBeTruthy();
  }
  expect(screen.queryByText(/NaN|-900/)).toBeNull();
});

test('a stay whose payment was answered by nobody is found among the bookings, and not paid twice', async () => {
  await server.reset();
  const { opened } = await openSummary(1800);
  await server.fail({ match: 'makePointsPayment', isLost: true, once: true });
  await pressWallet();
  await tap('confirm');
  await screen.findByText(strings('maybe_charged'));

  await pressWallet();
  await tap('confirm');
  await waitFor(() => expect(opened.at(-1)?.name).toBe('PaymentSuccessScreen'));
  expect(await server.requests('makePointsPayment')).toHaveLength(1);
  expect(server.person('seeker').points_balance).toBe(900);
});

test('a lost answer for the last of the balance leads to the stay that was paid, not to a top-up', async () => {
  await server.reset();
  const { opened } = await openSummary(900);
  await pressWallet();
  await server.fail({ match: 'makePointsPayment', isLost: true, once: true });
  await tap('confirm');
  await screen.findByText(strings('maybe_charged'));
  await waitFor(() => expect(appStore.getState().auth.user?.points_balance).toBe(0));
  await pressWallet();
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual(['PaymentSuccessScreen']));
});

test('nights that somebody else has taken meanwhile are named as such', async () => {
  await server.reset();
  await openSummary(900);
  const { id } = await ownUnit();
  await pressWallet();
  server.book(id, sunday);
  await tap('confirm');
  await screen.findByText(strings('booking_date_unavailable'));
  expect(server.person('seeker').points_balance).toBe(900);
});

test('a payment under way tells by itself whether it has taken the nights', async () => {
  await server.reset();
  await openSummary(900);
  const { id } = await ownUnit();
  await pressWallet();
  const answer = await server.hold('makePointsPayment');
  await tap('confirm');
  await waitFor(async () => expect(await server.requests('makePointsPayment')).toHaveLength(1));
  const looked = (await server.requests('getMyBookingRecords')).length;
  server.book(id, sunday);
  await act(() => queryClient.refetchQueries({ queryKey: reservedDaysKey(id) }));
  await answer();
  expect(await server.requests('getMyBookingRecords')).toHaveLength(looked);
});

test('nights that somebody else has taken are named at each press', async () => {
  await server.reset();
  const day = sunday + 21 * DAY;
  await openSummary(900, day);
  const { id } = await ownUnit();
  await screen.findByText(/^9 /);
  server.book(id, day);
  await act(() => queryClient.refetchQueries({ queryKey: reservedDaysKey(id) }));
  for (const _ of ['told', 'pressed', 'pressed again']) {
    await screen.findByText(strings('booking_date_unavailable'));
    await tap('ok');
    await waitFor(() => expect(screen.queryByText(strings('booking_date_unavailable'))).toBeNull());
    await tap('pay_from_card');
  }
});

test('a price that the host has changed meanwhile is told as all others are', async () => {
  await server.reset();
  await openSummary(0);
  await screen.findByText(/^9 /);
  await answerPrice(2200);
  await tap('pay_from_card');
  await screen.findByText(strings('booking_price_changed', { newPrice: '2,200 ريال' }));
});

test('a checkout that stays open past midnight takes no money for a day that is over', async () => {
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

test('a stay that its guest has left while an earlier try was looked for is not paid', async () => {
  await server.reset();
  await openSummary(1800);
  await server.fail({ match: 'makePointsPayment', status: 502, once: true });
  await pressWallet();
  await tap('confirm');
  await waitFor(async () => expect(await server.requests('makePointsPayment')).toHaveLength(1));
  await pressWallet();
  await tap('confirm');
  await screen.findByRole('button', { name: strings('pay_again') });
  const looked = (await server.requests('getMyBookingRecords')).length;
  const answer = await server.hold('getMyBookingRecords');
  await tap('pay_again');
  await waitFor(async () =>
    expect((await server.requests('getMyBookingRecords')).length).toBeGreaterThan(looked),
  );
  screen.unmount();
  await answer();
  expect(await server.requests('makePointsPayment')).toHaveLength(1);
});

test('back at the home, whoever has not paid reads that somebody else has taken the nights', async () => {
  await server.reset();
  const day = sunday + 14 * DAY;
  await openSummary(900, day);
  await pressWallet();
  await tap('cancel');
  screen.unmount();

  const listing = await ownUnit();
  server.book(listing.id, day);
  const props = { listing, visible: false, onDismiss: jest.fn(), onDateRangeSelected: jest.fn() };
  await draw(<BookingCalendarBottomModal {...props} selectedDatesTimestamp={[day, day + DAY]} />, {
    as: 'seeker',
  });
  expect(await screen.findByText(strings('booking_date_unavailable'))).toBeTruthy();
});

test('back at the home, nobody reads that the nights are taken which they may have paid for', async () => {
  await server.reset();
  await openSummary(900);
  await server.fail({ match: 'makePointsPayment', isLost: true, once: true });
  await pressWallet();
  await tap('confirm');
  await screen.findByText(strings('maybe_charged'));
  screen.unmount();

  const listing = await ownUnit();
  const nextSunday = sunday + 7 * DAY;
  server.book(listing.id, nextSunday);
  for (const [day, told] of [
    [sunday, 0],
    [nextSunday, 1],
  ] as const) {
    const onDateRangeSelected = jest.fn();
    const props = { listing, visible: false, onDismiss: jest.fn(), onDateRangeSelected };
    await draw(<BookingCalendarBottomModal {...props} selectedDatesTimestamp={[day, day + DAY]} />, {
      as: 'seeker',
    });
    await waitFor(() =>
      expect(onDateRangeSelected).toHaveBeenLastCalledWith(undefined, undefined, expect.anything()),
    );
    expect(screen.queryAllByText(strings('booking_date_unavailable'))).toHaveLength(told);
    screen.unmount();
  }
});

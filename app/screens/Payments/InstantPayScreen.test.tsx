import AsyncStorage from '@react-native-async-storage/async-storage';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteParams } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { notifySessionChange } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { crashReporting } from '@/platform/crashReporting';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { type Account, server } from '@/testing/server';
import { enterText, goBack, tap } from '@/testing/userActions';
import { InstantPayScreen } from './InstantPayScreen';
import { fetchPayfortDetails } from './operations';
import {
  getUnresolvedPaymentAttempts,
  getUnresolvedPaymentAttemptsFor,
} from './payment/unresolvedPaymentAttempts';
import { getPurchaseKey } from './paymentDetails';

const MADA = '4464040000000007';

function openCheckout(
  value: number,
  callbacks: Partial<RouteParams['InstantPayScreen']> = {},
  as: Account = 'seeker',
) {
  const paymentDetails = { value, isOldMethod: false, payload: { type: 25 } };
  const params = { paymentDetails, ...callbacks };
  return renderWithProviders(<InstantPayScreen />, { as, route: 'InstantPayScreen', params });
}

const chooseMethod = async (method: 'bank_card' | 'wallet') =>
  fireEvent.press(await screen.findByText(strings(method)));

beforeEach(async () => {
  await server.reset();
  // Clears what the previous test may have left behind: an open bank confirmation and unresolved payment
  // attempts.
  notifySessionChange();
  await AsyncStorage.clear();
  // React Navigation warns about functions in route params, such as the checkout's callbacks.
  jest.spyOn(console, 'warn').mockImplementation();
});

test('charges a saved card once when "Pay" is pressed twice, in whole halalas', async () => {
  server.addSavedCard('seeker', MADA);
  const releaseResponse = await server.hold('payfortDetails');
  const { opened } = await openCheckout(19.99);
  queryClient.setQueryData(['fetchMyPackagesList'], []);
  await chooseMethod('bank_card');
  const pay = await screen.findByRole('button', { name: strings('pay'), disabled: false });
  fireEvent.press(pay);
  fireEvent.press(pay);
  await releaseResponse();
  await waitFor(() => expect(opened).toHaveLength(1));

  const charges = await server.requests('makePayment');
  expect(charges.map(({ variables }) => variables)).toEqual([
    expect.objectContaining({
      command: 'PURCHASE',
      payment_info: expect.objectContaining({ amount: 1999, merchant_extra3: expect.any(String) }),
    }),
  ]);
  expect(opened[0]?.name).toBe('PaymentSuccessScreen');
  // The user's account and the cached queries must be refreshed right after the payment.
  await waitFor(() => expect(appStore.getState().auth.user?.fee).toBe(1));
  expect(queryClient.getQueryState(['fetchMyPackagesList'])?.isInvalidated).toBe(true);
});

test('continues instead of paying again when the user goes back after a payment', async () => {
  server.addSavedCard('seeker', MADA);
  const onSuccess = jest.fn();
  const onCancel = jest.fn();
  const { opened } = await openCheckout(100, { onSuccess, onCancel });
  await chooseMethod('bank_card');
  await tap('pay');
  await waitFor(() => expect(opened).toHaveLength(1));
  await screen.findByRole('button', { name: strings('continue') });
  expect(screen.queryByText(strings('bank_card'))).toBeNull();
  goBack();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(onCancel).not.toHaveBeenCalled();
});

test('does not charge the card after the user has left the checkout', async () => {
  server.addSavedCard('seeker', MADA);
  await openCheckout(100);
  await chooseMethod('bank_card');
  const releaseResponse = await server.hold('payfortDetails');
  const requestCount = (await server.requests('payfortDetails')).length;
  await tap('pay');
  await waitFor(async () => expect(await server.requests('payfortDetails')).toHaveLength(requestCount + 1));
  screen.unmount();
  await releaseResponse();
  expect(await server.requests('makePayment')).toHaveLength(0);
});

test('does not charge the wallet when the user leaves while the offer is being checked', async () => {
  Object.assign(server.person('seeker'), { points_balance: 10000 });
  const objection = async () => void (await fetchPayfortDetails());
  await openCheckout(100, { objection });
  await chooseMethod('wallet');
  const releaseResponse = await server.hold('payfortDetails');
  const requestCount = (await server.requests('payfortDetails')).length;
  await tap('pay');
  await waitFor(async () => expect(await server.requests('payfortDetails')).toHaveLength(requestCount + 1));
  screen.unmount();
  await releaseResponse();
  expect(await server.requests('makePointsPayment')).toHaveLength(0);
});

const paramsFor = (order: object) => ({
  paymentDetails: { value: 100, isOldMethod: false, payload: { type: 25, ...order } },
});

test.each([
  ['a second order', { request_id: 2 }, { body: '{"data":{"User":{"getFees":null}}}' }, 1],
  ['a corrected choice', { first_day: 13 }, { status: 500 }, 0],
])(
  'asks the user before another charge after a lost response, also for %s',
  async (_, next, fault, shown) => {
    server.addSavedCard('seeker', MADA);
    await openCheckout(100, paramsFor({ request_id: 1 }));
    await chooseMethod('bank_card');
    await server.fail({ match: 'makePayment', isLost: true, once: true });
    await tap('pay');
    await screen.findByText(strings('maybe_charged'));

    // Another user of the device is not asked about the first user's payment.
    server.addSavedCard('owner', MADA);
    const ownerCheckout = await openCheckout(100, paramsFor({ request_id: 3 }), 'owner');
    await chooseMethod('bank_card');
    await tap('pay');
    await waitFor(() => expect(ownerCheckout.opened).toHaveLength(1));

    const { opened } = await openCheckout(100, paramsFor(next));
    await chooseMethod('bank_card');
    // Paying must work when a payment list fails to load. Then neither list is shown, because the other list
    // alone could suggest that the lost payment did not happen.
    await server.fail({ match: 'getFees', ...fault, once: true });
    const list = [{ content: 'A package', payment_time: Date.now() / 1000, paid_via: 'mada' }];
    const body = JSON.stringify({ data: { User: { getRecurringFees: { list } } } });
    await server.fail({ match: 'getRecurringFees', body, once: true });
    await tap('pay');
    await screen.findByRole('button', { name: strings('pay_again') });
    expect(screen.queryAllByText(/A package/)).toHaveLength(shown);
    await tap('pay_again');
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(await server.requests('makePayment')).toHaveLength(3);
  },
);

test('asks the user before paying again when the lost payment is in no payment list', async () => {
  server.addSavedCard('seeker', MADA);
  const { opened } = await openCheckout(100);
  await chooseMethod('bank_card');
  await server.fail({ match: 'makePayment', status: 504, once: true });
  const releaseResponse = await server.hold('User.get', { status: 504 });
  await tap('pay');
  await act(releaseResponse);
  // Leaves time for a second toast, which must not appear.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  screen.getByText(strings('maybe_charged'));
  await tap('pay');
  await screen.findByRole('button', { name: strings('pay_again') });
  expect(await server.requests('makePayment')).toHaveLength(1);
  await tap('pay_again');
  await waitFor(() => expect(opened).toHaveLength(1));
});

test('still checks a lost payment after the user has paid for something else', async () => {
  server.addSavedCard('seeker', MADA);
  const wasPaid = jest.fn(async () => true);
  await openCheckout(100, { wasPaid });
  await chooseMethod('bank_card');
  await server.fail({ match: 'makePayment', isLost: true, once: true });
  await tap('pay');
  await screen.findByText(strings('maybe_charged'));

  const otherCheckout = await openCheckout(100, paramsFor({ first_day: 13 }));
  await chooseMethod('bank_card');
  await tap('pay');
  await tap('pay_again');
  await waitFor(() => expect(otherCheckout.opened).toHaveLength(1));

  const { opened } = await openCheckout(100, { wasPaid });
  await chooseMethod('bank_card');
  await tap('pay');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(wasPaid).toHaveBeenCalledTimes(1);
  expect(await server.requests('makePayment')).toHaveLength(2);
});

test('lets the user pay for another order while a payment is pending', async () => {
  server.addSavedCard('seeker', MADA);
  await openCheckout(100, paramsFor({ request_id: 1 }));
  await chooseMethod('bank_card');
  const releaseResponse = await server.hold('makePayment');
  await tap('pay');
  await waitFor(async () => expect(await server.requests('makePayment')).toHaveLength(1));
  screen.unmount();

  const correctedCheckout = await openCheckout(100, paramsFor({ request_id: 2 }));
  await chooseMethod('bank_card');
  await screen.findByRole('button', { name: strings('pay'), disabled: false });
  await releaseResponse();
  await screen.findByText(strings('earlier_payment_done', { amount: '100 ريال' }));
  screen.getByRole('button', { name: strings('pay'), disabled: false });
  expect(correctedCheckout.opened).toEqual([]);
});

test.each([
  ['the first charge has a response', (answer: () => Promise<unknown>) => answer(), 'earlier_payment_done'],
  ['the session changes', async () => act(notifySessionChange), undefined],
] as const)('does not charge for the same purchase at another price before %s', async (_, end, news) => {
  server.addSavedCard('seeker', MADA);
  await openCheckout(100);
  await chooseMethod('bank_card');
  const releaseResponse = await server.hold('makePayment');
  await tap('pay');
  await waitFor(async () => expect(await server.requests('makePayment')).toHaveLength(1));
  screen.unmount();

  const correctedCheckout = await openCheckout(120);
  await chooseMethod('bank_card');
  await tap('pay');
  await screen.findByText(strings('earlier_payment_awaited', { amount: '100 ريال' }));
  await end(releaseResponse);
  if (news) await screen.findByText(strings(news, { amount: '100 ريال' }));
  await tap('pay');
  await tap('pay_again');
  if (!news) await releaseResponse();
  await waitFor(() => expect(correctedCheckout.opened).toHaveLength(1));
  expect(await server.requests('makePayment')).toHaveLength(2);
});

const refusal = { data: { User: { payment_methods_center: { makePayment: { success: false } } } } };

test.each([
  ['a refusal', { body: JSON.stringify(refusal) }, 'earlier_payment_failed'],
  ['a lost response', { status: 504 }, 'about_earlier_payment'],
] as const)('names the earlier payment that ends with %s', async (_, end, news) => {
  server.addSavedCard('seeker', MADA);
  await openCheckout(100);
  await chooseMethod('bank_card');
  const releaseResponse = await server.hold('makePayment', end);
  await tap('pay');
  await waitFor(async () => expect(await server.requests('makePayment')).toHaveLength(1));
  screen.unmount();
  await openCheckout(120);
  await releaseResponse();
  const message = strings('maybe_charged');
  await screen.findByText(strings(news, { amount: '100 ريال', message }));
});

test('does not ask about a payment that succeeded a week ago after its checkout was closed', async () => {
  server.addSavedCard('seeker', MADA);
  await openCheckout(100);
  await chooseMethod('bank_card');
  const releaseResponse = await server.hold('makePayment');
  await tap('pay');
  await waitFor(async () => expect(await server.requests('makePayment')).toHaveLength(1));
  screen.unmount();
  await releaseResponse();
  await waitFor(async () =>
    expect(await getUnresolvedPaymentAttempts()).toEqual([expect.stringMatching(/^own/)]),
  );

  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 7 * 86400000);
  const { opened } = await openCheckout(100);
  await chooseMethod('bank_card');
  await tap('pay');
  await waitFor(() => expect(opened).toHaveLength(1));
  clock.mockRestore();
});

test('lowers the price with a promo code, and sends the code with the charge of a saved card', async () => {
  server.addSavedCard('seeker', MADA);
  const { opened } = await openCheckout(100);
  await tap('promo_code_prompt');
  await enterText('enter_coupon_here', 'NOTHING');
  await tap('confirm');
  await screen.findByText(strings('promo_code_failed'));
  await enterText('enter_coupon_here', ' TARVIK٢٠ ');
  // Simulates a discount without the reduced price. Accepting the discount would charge the full price.
  await server.fail({
    match: 'getPriceWithPromoCode',
    body: '{"data":{"PromoCodes":{"getPriceWithPromoCode":{"discount_value":20}}}}',
    once: true,
  });
  await tap('confirm');
  await waitFor(async () => expect(await server.requests('getPriceWithPromoCode')).toHaveLength(2));
  await tap('confirm');
  await screen.findByText('80 ريال');
  screen.getByText('100 ريال');
  screen.getByText(/-20 ريال$/);

  await chooseMethod('bank_card');
  await tap('pay');
  await waitFor(() => expect(opened).toHaveLength(1));
  const [charge] = await server.requests('makePayment');
  expect(charge?.headers.logging).toBe('skip');
  expect(charge?.variables).toMatchObject({ payment_info: { amount: 8000, merchant_extra4: 'TARVIK20' } });
});

test.each([
  [7999, 0],
  [8000, 1],
])('%i points for a price of 80 riyals allow %i payments', async (points_balance, payments) => {
  Object.assign(server.person('seeker'), { points_balance });
  const { opened } = await openCheckout(80);
  await chooseMethod('wallet');
  await tap('pay');
  if (payments) await waitFor(() => expect(opened).toHaveLength(1));
  else await screen.findByText(strings('not_enough_points'));
  expect(await server.requests('makePointsPayment')).toHaveLength(payments);
  expect(server.person('seeker').points_balance).toBe(payments ? 0 : 7999);
});

const pressLastPay = () =>
  fireEvent.press(screen.getAllByRole('button', { name: strings('pay') }).at(-1) as never);

async function payWithNewCard(number: string, expiry = '40 / 1') {
  await chooseMethod('bank_card');
  await enterText('card_number', number);
  await enterText('expiration_date', expiry);
  await enterText('card_security_code', '737');
  pressLastPay();
}

test('asks the user after each lost response before charging the card again', async () => {
  await openCheckout(100);
  await server.fail({ match: '/gateway/payment', status: 504 });
  await payWithNewCard(MADA);
  const charges = async () => (await server.requests()).filter(({ path }) => path === '/gateway/payment');
  for (const lost of [1, 2]) {
    await waitFor(async () => expect(await charges()).toHaveLength(lost));
    await screen.findAllByRole('button', { name: strings('pay'), disabled: false });
    await waitFor(async () =>
      expect(await getUnresolvedPaymentAttemptsFor(getPurchaseKey({ type: 25 }))).toHaveLength(lost),
    );
    pressLastPay();
    await tap('pay_again');
  }
  await waitFor(async () => expect(await charges()).toHaveLength(3));
});

test.each([
  ['a missing signature', { match: 'getPayfortRequestSignature', body: '{"data":{}}' }, 1],
  ['no network error', { match: '/gateway/token', isLost: true }, 0],
])('reports %s to crash reporting', async (_, fault, reports) => {
  const report = jest.spyOn(crashReporting, 'captureException').mockReset();
  await openCheckout(100);
  await server.fail({ ...fault, once: true });
  await payWithNewCard(MADA);
  await screen.findByText(strings('payment_error'));
  expect(report).toHaveBeenCalledTimes(reports);
});

test('sends a new card only to the gateway, and waits for the confirmation at the bank', async () => {
  const fetchSpy = jest.spyOn(globalThis, 'fetch');
  await openCheckout(100);
  await payWithNewCard('4444444444444448', '01 / 40');
  await screen.findByText(strings('bank_answer_awaited'));
  const form = fetchSpy.mock.calls.find(([url]) => String(url).endsWith('/gateway/token'));
  expect(form?.[1]?.body).toContain('expiry_date=4001');
  expect(JSON.stringify(jest.mocked(console.info).mock.calls)).not.toMatch(/4444444444444448|737/);

  // The bank confirmation belongs to this order only: the checkout of another order must not show it.
  screen.unmount();
  await openCheckout(100, paramsFor({ request_id: 2 }));
  await screen.findByRole('button', { name: strings('pay') });
  expect(screen.queryByText(strings('bank_answer_awaited'))).toBeNull();
  await payWithNewCard(MADA);
  await screen.findByText(new RegExp(strings('bank_still_asks', { amount: '100 ريال' })));
  screen.unmount();
  await openCheckout(100);

  // The user may have confirmed at the bank before giving up, so the app warns about a possible charge.
  await tap('give_up_payment');
  await screen.findByText(strings('maybe_charged_by_bank'));
});

test.each(['the gateway', 'the encrypted payload'])(
  'shows an error and charges no card without %s',
  async (missing) => {
    await openCheckout(100);
    const payfortDetails = missing === 'the gateway' ? null : await fetchPayfortDetails();
    queryClient.removeQueries({ queryKey: ['fetchPayfortDetails'] });
    await server.fail({
      match: 'payfortDetails',
      body: JSON.stringify({ data: { User: { payfortDetails } } }),
    });
    await payWithNewCard(MADA);
    await screen.findByText(strings('payment_error'));
    expect(server.person('seeker').fee).toBeFalsy();
  },
);

test('offers a card that was saved a moment ago', async () => {
  await openCheckout(100);
  await screen.findByText(strings('bank_card'));
  server.addSavedCard('seeker', MADA);
  const releaseResponse = await server.hold('User.payment_methods_center.listCards');
  act(() => {
    queryClient.refetchQueries({ queryKey: ['listCards'] });
  });
  await waitFor(() => expect(screen.queryByText(strings('bank_card'))).not.toBeOnTheScreen());
  await releaseResponse();
  await chooseMethod('bank_card');
  await screen.findByText(/0007/);
});

test('does not charge a new card while a promo code is being checked', async () => {
  await openCheckout(100);
  await tap('promo_code_prompt');
  await enterText('enter_coupon_here', 'TARVIK20');
  const releaseResponse = await server.hold('getPriceWithPromoCode');
  await tap('confirm');
  await payWithNewCard('4444444444444448');
  await releaseResponse();
  await screen.findByText('80 ريال', { hidden: true });
  pressLastPay();
  await screen.findByText(strings('bank_answer_awaited'));
  const [card, charge] = await server.requests('getPayfortRequestSignature');
  expect(card?.headers.logging).toBe('skip');
  expect(JSON.stringify(charge?.variables)).toContain('\\"amount\\":8000');
});

test('offers neither a promo code nor the wallet for a boost, and shows the error in Arabic', async () => {
  Object.assign(server.person('seeker'), { points_balance: 9000 });
  const payload = { type: 'boost_3_days_7' };
  await openCheckout(59, { paymentDetails: { value: 59, isOldMethod: true, payload } });
  await tap('promo_code_prompt');
  await enterText('enter_coupon_here', 'TARVIK20');
  await tap('confirm');
  await screen.findByText(strings('promo_code_failed'));
  expect(screen.queryByText(/Variable/)).toBeNull();
  expect(screen.queryByText(strings('wallet'))).toBeNull();
});

test('loads saved cards without waiting for a connection, so that no payment starts later by itself', async () => {
  server.addSavedCard('seeker', MADA);
  onlineManager.setOnline(false);
  try {
    await openCheckout(100);
    await chooseMethod('bank_card');
    await screen.findByText(/0007/);
  } finally {
    onlineManager.setOnline(true);
  }
});

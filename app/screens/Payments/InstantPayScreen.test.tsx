import AsyncStorage from '@react-native-async-storage/async-storage';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteParams } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { notifySessionChange } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { crashReporting } from '@/platform/crashReporting';
import { draw } from '@/testing/draw';
import { enter, goBack, tap } from '@/testing/fingers';
import { type Account, server } from '@/testing/server';
import { InstantPayScreen } from './InstantPayScreen';
import { fetchPayfortDetails } from './operations';
import { doubts, triesOf } from './payment/doubts';
import { saleOf } from './paymentDetails';

const MADA = '4464040000000007';

function open(
  value: number,
  callbacks: Partial<RouteParams['InstantPayScreen']> = {},
  as: Account = 'seeker',
) {
  const paymentDetails = { value, isOldMethod: false, payload: { type: 25 } };
  const params = { paymentDetails, ...callbacks };
  return draw(<InstantPayScreen />, { as, route: 'InstantPayScreen', params });
}

const choose = async (way: 'bank_card' | 'wallet') => fireEvent.press(await screen.findByText(strings(way)));

beforeEach(async () => {
  await server.reset();
  // A bank may still ask the customer of the test before, or leave a payment in doubt.
  notifySessionChange();
  await AsyncStorage.clear();
  // The callbacks of a checkout are functions, of which the router warns.
  jest.spyOn(console, 'warn').mockImplementation();
});

test('a press on "Pay" charges a saved card once, in whole halalas', async () => {
  server.keepCard('seeker', MADA);
  const prepare = await server.hold('payfortDetails');
  const { opened } = await open(19.99);
  queryClient.setQueryData(['fetchMyPackagesList'], []);
  await choose('bank_card');
  const pay = await screen.findByRole('button', { name: strings('pay'), disabled: false });
  fireEvent.press(pay);
  fireEvent.press(pay);
  await prepare();
  await waitFor(() => expect(opened).toHaveLength(1));

  const charges = await server.requests('makePayment');
  expect(charges.map(({ variables }) => variables)).toEqual([
    expect.objectContaining({
      command: 'PURCHASE',
      payment_info: expect.objectContaining({ amount: 1999, merchant_extra3: expect.any(String) }),
    }),
  ]);
  expect(opened[0]?.name).toBe('PaymentSuccessScreen');
  // The client knows at once what the user may do now, and the pages beneath what was bought.
  await waitFor(() => expect(appStore.getState().auth.user?.fee).toBe(1));
  expect(queryClient.getQueryState(['fetchMyPackagesList'])?.isInvalidated).toBe(true);
});

test('what is paid cannot be paid again, and the way back leads on', async () => {
  server.keepCard('seeker', MADA);
  const onSuccess = jest.fn();
  const onCancel = jest.fn();
  const { opened } = await open(100, { onSuccess, onCancel });
  await choose('bank_card');
  await tap('pay');
  await waitFor(() => expect(opened).toHaveLength(1));
  await screen.findByRole('button', { name: strings('continue') });
  expect(screen.queryByText(strings('bank_card'))).toBeNull();
  goBack();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(onCancel).not.toHaveBeenCalled();
});

test('a checkout that is left charges nothing any more', async () => {
  server.keepCard('seeker', MADA);
  await open(100);
  await choose('bank_card');
  const prepare = await server.hold('payfortDetails');
  const asked = (await server.requests('payfortDetails')).length;
  await tap('pay');
  await waitFor(async () => expect(await server.requests('payfortDetails')).toHaveLength(asked + 1));
  screen.unmount();
  await prepare();
  expect(await server.requests('makePayment')).toHaveLength(0);
});

test('nor does it take anything from the wallet, though what is sold was still looked at', async () => {
  Object.assign(server.person('seeker'), { points_balance: 10000 });
  const objection = async () => void (await fetchPayfortDetails());
  await open(100, { objection });
  await choose('wallet');
  const answer = await server.hold('payfortDetails');
  const asked = (await server.requests('payfortDetails')).length;
  await tap('pay');
  await waitFor(async () => expect(await server.requests('payfortDetails')).toHaveLength(asked + 1));
  screen.unmount();
  await answer();
  expect(await server.requests('makePointsPayment')).toHaveLength(0);
});

const orderedAs = (order: object) => ({
  paymentDetails: { value: 100, isOldMethod: false, payload: { type: 25, ...order } },
});

test.each([
  ['a second order', { request_id: 2 }, { body: '{"data":{"User":{"getFees":null}}}' }, 1],
  ['a corrected choice', { first_day: 13 }, { status: 500 }, 0],
])(
  'after a lost answer the user is asked before another charge, for %s, too',
  async (_, next, fault, shown) => {
    server.keepCard('seeker', MADA);
    await open(100, orderedAs({ request_id: 1 }));
    await choose('bank_card');
    await server.fail({ match: 'makePayment', isLost: true, once: true });
    await tap('pay');
    await screen.findByText(strings('maybe_charged'));

    // The next user of the device has nothing to do with it.
    server.keepCard('owner', MADA);
    const owners = await open(100, orderedAs({ request_id: 3 }), 'owner');
    await choose('bank_card');
    await tap('pay');
    await waitFor(() => expect(owners.opened).toHaveLength(1));

    const { opened } = await open(100, orderedAs(next));
    await choose('bank_card');
    // Nobody needs a list of payments to pay. Where one is broken, the other alone would deny the lost one.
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

test('a payment that is listed nowhere may still be under way: only the user sends another', async () => {
  server.keepCard('seeker', MADA);
  const { opened } = await open(100);
  await choose('bank_card');
  await server.fail({ match: 'makePayment', status: 504, once: true });
  const answerRefresh = await server.hold('User.get', { status: 504 });
  await tap('pay');
  await act(answerRefresh);
  // A further toast would be on screen by now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  screen.getByText(strings('maybe_charged'));
  await tap('pay');
  await screen.findByRole('button', { name: strings('pay_again') });
  expect(await server.requests('makePayment')).toHaveLength(1);
  await tap('pay_again');
  await waitFor(() => expect(opened).toHaveLength(1));
});

test('another thing that is paid for settles no earlier doubt', async () => {
  server.keepCard('seeker', MADA);
  const wasPaid = jest.fn(async () => true);
  await open(100, { wasPaid });
  await choose('bank_card');
  await server.fail({ match: 'makePayment', isLost: true, once: true });
  await tap('pay');
  await screen.findByText(strings('maybe_charged'));

  const other = await open(100, orderedAs({ first_day: 13 }));
  await choose('bank_card');
  await tap('pay');
  await tap('pay_again');
  await waitFor(() => expect(other.opened).toHaveLength(1));

  const { opened } = await open(100, { wasPaid });
  await choose('bank_card');
  await tap('pay');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(wasPaid).toHaveBeenCalledTimes(1);
  expect(await server.requests('makePayment')).toHaveLength(2);
});

test('an order that is on its way neither holds up another one nor counts as its payment', async () => {
  server.keepCard('seeker', MADA);
  await open(100, orderedAs({ request_id: 1 }));
  await choose('bank_card');
  const answer = await server.hold('makePayment');
  await tap('pay');
  await waitFor(async () => expect(await server.requests('makePayment')).toHaveLength(1));
  screen.unmount();

  const corrected = await open(100, orderedAs({ request_id: 2 }));
  await choose('bank_card');
  await screen.findByRole('button', { name: strings('pay'), disabled: false });
  await answer();
  await screen.findByText(strings('earlier_payment_done', { amount: '100 ريال' }));
  screen.getByRole('button', { name: strings('pay'), disabled: false });
  expect(corrected.opened).toEqual([]);
});

test.each([
  ['its answer', (answer: () => Promise<unknown>) => answer(), 'earlier_payment_done'],
  ['another login', async () => act(notifySessionChange), undefined],
] as const)('the same at another price is not charged before %s', async (_, end, news) => {
  server.keepCard('seeker', MADA);
  await open(100);
  await choose('bank_card');
  const answer = await server.hold('makePayment');
  await tap('pay');
  await waitFor(async () => expect(await server.requests('makePayment')).toHaveLength(1));
  screen.unmount();

  const corrected = await open(120);
  await choose('bank_card');
  await tap('pay');
  await screen.findByText(strings('earlier_payment_awaited', { amount: '100 ريال' }));
  await end(answer);
  if (news) await screen.findByText(strings(news, { amount: '100 ريال' }));
  await tap('pay');
  await tap('pay_again');
  if (!news) await answer();
  await waitFor(() => expect(corrected.opened).toHaveLength(1));
  expect(await server.requests('makePayment')).toHaveLength(2);
});

const refusal = { data: { User: { payment_methods_center: { makePayment: { success: false } } } } };

test.each([
  ['a refusal', { body: JSON.stringify(refusal) }, 'earlier_payment_failed'],
  ['a lost answer', { status: 504 }, 'about_earlier_payment'],
] as const)('%s names the earlier payment that it is about', async (_, end, news) => {
  server.keepCard('seeker', MADA);
  await open(100);
  await choose('bank_card');
  const answer = await server.hold('makePayment', end);
  await tap('pay');
  await waitFor(async () => expect(await server.requests('makePayment')).toHaveLength(1));
  screen.unmount();
  await open(120);
  await answer();
  const message = strings('maybe_charged');
  await screen.findByText(strings(news, { amount: '100 ريال', message }));
});

test('a payment that went well while its buyer was elsewhere raises no question a week later', async () => {
  server.keepCard('seeker', MADA);
  await open(100);
  await choose('bank_card');
  const answer = await server.hold('makePayment');
  await tap('pay');
  await waitFor(async () => expect(await server.requests('makePayment')).toHaveLength(1));
  screen.unmount();
  await answer();
  await waitFor(async () => expect(await doubts()).toEqual([expect.stringMatching(/^own/)]));

  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 7 * 86400000);
  const { opened } = await open(100);
  await choose('bank_card');
  await tap('pay');
  await waitFor(() => expect(opened).toHaveLength(1));
  clock.mockRestore();
});

test('a promo code lowers the price, and goes with the charge of a saved card', async () => {
  server.keepCard('seeker', MADA);
  const { opened } = await open(100);
  await tap('promo_code_prompt');
  await enter('enter_coupon_here', 'NOTHING');
  await tap('confirm');
  await screen.findByText(strings('promo_code_failed'));
  await enter('enter_coupon_here', ' TARVIK٢٠ ');
  // Under a discount without its price the full one would be charged.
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

  await choose('bank_card');
  await tap('pay');
  await waitFor(() => expect(opened).toHaveLength(1));
  const [charge] = await server.requests('makePayment');
  expect(charge?.headers.logging).toBe('skip');
  expect(charge?.variables).toMatchObject({ payment_info: { amount: 8000, merchant_extra4: 'TARVIK20' } });
});

test.each([
  [7999, 0],
  [8000, 1],
])('%i points for 80 riyals: %i payments', async (points_balance, payments) => {
  Object.assign(server.person('seeker'), { points_balance });
  const { opened } = await open(80);
  await choose('wallet');
  await tap('pay');
  if (payments) await waitFor(() => expect(opened).toHaveLength(1));
  else await screen.findByText(strings('not_enough_points'));
  expect(await server.requests('makePointsPayment')).toHaveLength(payments);
  expect(server.person('seeker').points_balance).toBe(payments ? 0 : 7999);
});

const pressLastPay = () =>
  fireEvent.press(screen.getAllByRole('button', { name: strings('pay') }).at(-1) as never);

async function payWithNewCard(number: string, expiry = '40 / 1') {
  await choose('bank_card');
  await enter('card_number', number);
  await enter('expiration_date', expiry);
  await enter('card_security_code', '737');
  pressLastPay();
}

test('each lost answer is asked about before the card is charged again', async () => {
  await open(100);
  await server.fail({ match: '/gateway/payment', status: 504 });
  await payWithNewCard(MADA);
  const charges = async () => (await server.requests()).filter(({ path }) => path === '/gateway/payment');
  for (const lost of [1, 2]) {
    await waitFor(async () => expect(await charges()).toHaveLength(lost));
    await screen.findAllByRole('button', { name: strings('pay'), disabled: false });
    await waitFor(async () => expect(await triesOf(saleOf({ type: 25 }))).toHaveLength(lost));
    pressLastPay();
    await tap('pay_again');
  }
  await waitFor(async () => expect(await charges()).toHaveLength(3));
});

test.each([
  ['a gateway without a signature', { match: 'getPayfortRequestSignature', body: '{"data":{}}' }, 1],
  ['no broken line', { match: '/gateway/token', isLost: true }, 0],
])('crash reporting hears of %s', async (_, fault, reports) => {
  const report = jest.spyOn(crashReporting, 'captureException').mockReset();
  await open(100);
  await server.fail({ ...fault, once: true });
  await payWithNewCard(MADA);
  await screen.findByText(strings('payment_error'));
  expect(report).toHaveBeenCalledTimes(reports);
});

test('a new card is sent to the gateway alone, and its bank is asked where it wants to be', async () => {
  const sent = jest.spyOn(globalThis, 'fetch');
  await open(100);
  await payWithNewCard('4444444444444448', '01 / 40');
  await screen.findByText(strings('bank_answer_awaited'));
  const form = sent.mock.calls.find(([url]) => String(url).endsWith('/gateway/token'));
  expect(form?.[1]?.body).toContain('expiry_date=4001');
  expect(JSON.stringify(jest.mocked(console.info).mock.calls)).not.toMatch(/4444444444444448|737/);

  // It asks about this order alone, wherever that is opened again.
  screen.unmount();
  await open(100, orderedAs({ request_id: 2 }));
  await screen.findByRole('button', { name: strings('pay') });
  expect(screen.queryByText(strings('bank_answer_awaited'))).toBeNull();
  await payWithNewCard(MADA);
  await screen.findByText(new RegExp(strings('bank_still_asks', { amount: '100 ريال' })));
  screen.unmount();
  await open(100);

  // It may have been confirmed there before.
  await tap('give_up_payment');
  await screen.findByText(strings('maybe_charged_by_bank'));
});

test.each(['the gateway', 'what is paid for'])(
  'without %s no card is charged, and the user is told',
  async (missing) => {
    await open(100);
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

test('a card that was saved a moment ago is offered, not typed again', async () => {
  await open(100);
  await screen.findByText(strings('bank_card'));
  server.keepCard('seeker', MADA);
  const list = await server.hold('User.payment_methods_center.listCards');
  act(() => {
    queryClient.refetchQueries({ queryKey: ['listCards'] });
  });
  await waitFor(() => expect(screen.queryByText(strings('bank_card'))).not.toBeOnTheScreen());
  await list();
  await choose('bank_card');
  await screen.findByText(/0007/);
});

test('a new card waits for the price that a promo code gives', async () => {
  await open(100);
  await tap('promo_code_prompt');
  await enter('enter_coupon_here', 'TARVIK20');
  const reduce = await server.hold('getPriceWithPromoCode');
  await tap('confirm');
  await payWithNewCard('4444444444444448');
  await reduce();
  await screen.findByText('80 ريال', { hidden: true });
  pressLastPay();
  await screen.findByText(strings('bank_answer_awaited'));
  const [card, charge] = await server.requests('getPayfortRequestSignature');
  expect(card?.headers.logging).toBe('skip');
  expect(JSON.stringify(charge?.variables)).toContain('\\"amount\\":8000');
});

test('for a boost there is neither a promo code nor the wallet, and the user reads so in Arabic', async () => {
  Object.assign(server.person('seeker'), { points_balance: 9000 });
  const payload = { type: 'boost_3_days_7' };
  await open(59, { paymentDetails: { value: 59, isOldMethod: true, payload } });
  await tap('promo_code_prompt');
  await enter('enter_coupon_here', 'TARVIK20');
  await tap('confirm');
  await screen.findByText(strings('promo_code_failed'));
  expect(screen.queryByText(/Variable/)).toBeNull();
  expect(screen.queryByText(strings('wallet'))).toBeNull();
});

test('a press never waits for the connection, to pay by itself when it is back', async () => {
  server.keepCard('seeker', MADA);
  onlineManager.setOnline(false);
  try {
    await open(100);
    await choose('bank_card');
    await screen.findByText(/0007/);
  } finally {
    onlineManager.setOnline(true);
  }
});

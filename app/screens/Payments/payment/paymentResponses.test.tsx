import { View } from 'react-native';
import { noop } from '@/app/core/helpers';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { makePaymentByCard } from '../checkout/makePaymentByCard';
import { makePayFortPayment } from '../gateway/makePayFortPayment';
import { fetchPayfortDetails, type GatewayDetails, listCards, type SavedCard } from '../operations';
import { getPurchaseKey } from '../paymentDetails';
import { payFromWallet } from './payFromWallet';
import {
  createPaymentAttemptId,
  getUnresolvedPaymentAttemptsFor,
  hasUnresolvedPaymentAttempt,
  setPaymentAttemptsUnresolved,
} from './unresolvedPaymentAttempts';

const CARD = '4464040000000007';
const payload = { type: 25 };
const purchaseKey = getPurchaseKey(payload);

const buildWalletResponse = (makePointsPayment: unknown) =>
  JSON.stringify({ data: { User: { payment_methods_center: { makePointsPayment } } } });
const buildCardResponse = (makePayment: unknown) =>
  JSON.stringify({ data: { User: { payment_methods_center: { makePayment } } } });

const emptyResponses = ['{}', '{"data":null}', '[]', 'null'];

beforeAll(async () => {
  // Silences the errors that are logged for payments with an unknown outcome.
  jest.spyOn(console, 'error').mockImplementation();
  server.addSavedCard('seeker', CARD);
  Object.assign(server.person('seeker'), { points_balance: 5000 });
  await renderWithProviders(<View />, { as: 'seeker' });
});

function buildPayment() {
  const { user_id, phone } = server.person('seeker');
  const paymentDetails = { value: 10, isOldMethod: false, payload };
  return {
    user: { user_id, phone: String(phone) } as never,
    paymentDetails,
    amount: 10,
    confirmStillWanted: () => true,
    showPaymentFailure: noop,
  };
}

const methods = {
  wallet: { match: 'makePointsPayment', pay: () => payFromWallet(payload, 10) },
  'saved card': {
    match: 'makePayment',
    async pay() {
      const [card] = (await listCards()) as SavedCard[];
      return makePaymentByCard({
        ...buildPayment(),
        card: card as SavedCard,
        code: '',
        isAuthorization: false,
      });
    },
  },
  'new card': {
    match: '/gateway/payment',
    async pay() {
      const details = (await fetchPayfortDetails()) as GatewayDetails;
      const card = { number: CARD, code: '737', year: '30', month: '1', isSaved: false };
      return makePayFortPayment({
        ...buildPayment(),
        details,
        card,
        isMada: true,
        isAuthorizationPackage: false,
      });
    },
  },
};

type Case = [method: keyof typeof methods, response: string, result: 'paid' | 'refused' | 'in doubt'];

test('keeps an earlier unresolved attempt after a refusal', async () => {
  await setPaymentAttemptsUnresolved([createPaymentAttemptId(purchaseKey)], true);
  await server.fail({ match: 'makePayment', body: buildCardResponse({ success: false }), once: true });
  await methods['saved card'].pay().catch(() => undefined);
  expect(await hasUnresolvedPaymentAttempt(purchaseKey)).toBe(true);
});

test.each<Case>([
  ...emptyResponses.map((response): Case => ['wallet', response, 'in doubt']),
  ['wallet', buildWalletResponse(null), 'in doubt'],
  ['wallet', buildWalletResponse({}), 'in doubt'],
  ['wallet', buildWalletResponse(false), 'in doubt'],
  ['wallet', buildWalletResponse(true), 'paid'],
  ...emptyResponses.map((response): Case => ['saved card', response, 'in doubt']),
  ['saved card', buildCardResponse({ response_message: 'Success' }), 'in doubt'],
  ['saved card', buildCardResponse({ success: null, redirection_url: null }), 'in doubt'],
  ['saved card', buildCardResponse({ success: false }), 'refused'],
  ['saved card', buildCardResponse({ success: true }), 'paid'],
  ['saved card', buildCardResponse({ redirection_url: 'https://bank.example' }), 'paid'],
  ...emptyResponses.map((response): Case => ['new card', response, 'in doubt']),
  ['new card', '{"response_message":"Success"}', 'in doubt'],
  ['new card', '{"status":"13"}', 'refused'],
  ['new card', '{"status":14}', 'paid'],
])('%s: with the response %s the payment is %s', async (method, body, result) => {
  const { match, pay } = methods[method];
  await setPaymentAttemptsUnresolved(await getUnresolvedPaymentAttemptsFor(purchaseKey), false);
  await server.fail({ match, body, once: true });
  const isPaid = Boolean(await pay().catch(() => false));
  expect({ isPaid, isDoubtful: await hasUnresolvedPaymentAttempt(purchaseKey) }).toEqual({
    isPaid: result === 'paid',
    isDoubtful: result === 'in doubt',
  });
});

import { View } from 'react-native';
import { noop } from '@/app/core/helpers';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { makePaymentByCard } from '../checkout/makePaymentByCard';
import { makePayFortPayment } from '../gateway/makePayFortPayment';
import { fetchPayfortDetails, type GatewayDetails, listCards, type SavedCard } from '../operations';
import { saleOf } from '../paymentDetails';
import { isDoubtful, nameTry, setDoubtful, triesOf } from './doubts';
import { payFromWallet } from './payFromWallet';

const CARD = '4464040000000007';
const payload = { type: 25 };
const sale = saleOf(payload);

const underWallet = (makePointsPayment: unknown) =>
  JSON.stringify({ data: { User: { payment_methods_center: { makePointsPayment } } } });
const underCard = (makePayment: unknown) =>
  JSON.stringify({ data: { User: { payment_methods_center: { makePayment } } } });

const nothing = ['{}', '{"data":null}', '[]', 'null'];

beforeAll(async () => {
  // What nobody can tell is reported.
  jest.spyOn(console, 'error').mockImplementation();
  server.keepCard('seeker', CARD);
  Object.assign(server.person('seeker'), { points_balance: 5000 });
  await draw(<View />, { as: 'seeker' });
});

function order() {
  const { user_id, phone } = server.person('seeker');
  const paymentDetails = { value: 10, isOldMethod: false, payload };
  return {
    user: { user_id, phone: String(phone) } as never,
    paymentDetails,
    amount: 10,
    isStillWanted: () => true,
    refuse: noop,
  };
}

const ways = {
  wallet: { match: 'makePointsPayment', pay: () => payFromWallet(payload, 10) },
  'saved card': {
    match: 'makePayment',
    async pay() {
      const [card] = (await listCards()) as SavedCard[];
      return makePaymentByCard({ ...order(), card: card as SavedCard, code: '', isAuthorization: false });
    },
  },
  'new card': {
    match: '/gateway/payment',
    async pay() {
      const details = (await fetchPayfortDetails()) as GatewayDetails;
      const card = { number: CARD, code: '737', year: '30', month: '1', isSaved: false };
      return makePayFortPayment({ ...order(), details, card, isMada: true, isAuthorizationPackage: false });
    },
  },
};

type Case = [way: keyof typeof ways, answer: string, result: 'paid' | 'refused' | 'in doubt'];

test('a refusal leaves the doubt about an earlier try', async () => {
  await setDoubtful([nameTry(sale)], true);
  await server.fail({ match: 'makePayment', body: underCard({ success: false }), once: true });
  await ways['saved card'].pay().catch(() => undefined);
  expect(await isDoubtful(sale)).toBe(true);
});

test.each<Case>([
  ...nothing.map((answer): Case => ['wallet', answer, 'in doubt']),
  ['wallet', underWallet(null), 'in doubt'],
  ['wallet', underWallet({}), 'in doubt'],
  ['wallet', underWallet(false), 'in doubt'],
  ['wallet', underWallet(true), 'paid'],
  ...nothing.map((answer): Case => ['saved card', answer, 'in doubt']),
  ['saved card', underCard({ response_message: 'Success' }), 'in doubt'],
  ['saved card', underCard({ success: null, redirection_url: null }), 'in doubt'],
  ['saved card', underCard({ success: false }), 'refused'],
  ['saved card', underCard({ success: true }), 'paid'],
  ['saved card', underCard({ redirection_url: 'https://bank.example' }), 'paid'],
  ...nothing.map((answer): Case => ['new card', answer, 'in doubt']),
  ['new card', '{"response_message":"Success"}', 'in doubt'],
  ['new card', '{"status":"13"}', 'refused'],
  ['new card', '{"status":14}', 'paid'],
])('%s: after %s a payment is %s', async (way, body, result) => {
  const { match, pay } = ways[way];
  await setDoubtful(await triesOf(sale), false);
  await server.fail({ match, body, once: true });
  const isPaid = Boolean(await pay().catch(() => false));
  expect({ isPaid, isDoubtful: await isDoubtful(sale) }).toEqual({
    isPaid: result === 'paid',
    isDoubtful: result === 'in doubt',
  });
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { goBack, navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

test('a payment that is still prepared when a link opens another page is not charged', async () => {
  server.keepCard('seeker', '4464040000000007');
  await startClient({ as: 'seeker' });
  const paymentDetails = { value: 100, isOldMethod: false, payload: { type: 25 } };
  navigate('InstantPayScreen', { paymentDetails });
  fireEvent.press(await screen.findByText(strings('bank_card')));
  const prepare = await server.hold('payfortDetails');
  const asked = (await server.requests('payfortDetails')).length;
  await tap('pay');
  await waitFor(async () => expect(await server.requests('payfortDetails')).toHaveLength(asked + 1));
  navigate('PaymentHistoryScreen');
  await act(prepare);
  await screen.findByText(strings('payment_dropped', { amount: '100 ريال' }));
  expect(await server.requests('makePayment')).toHaveLength(0);
});

test('who comes back from paying for the same at another price is not charged twice', async () => {
  server.keepCard('seeker', '4464040000000007');
  await startClient({ as: 'seeker' });
  const chooseCard = async () =>
    fireEvent.press((await screen.findAllByText(strings('bank_card'))).at(-1) as never);
  navigate('InstantPayScreen', { paymentDetails: { value: 100, isOldMethod: false, payload: { type: 25 } } });
  await chooseCard();
  const prepare = await server.hold('payfortDetails');
  const asked = (await server.requests('payfortDetails')).length;
  await tap('pay');
  await waitFor(async () => expect(await server.requests('payfortDetails')).toHaveLength(asked + 1));
  navigate('PaymentHistoryScreen');
  navigate('PaymentMethodScreen', {
    pkg: { type_id: 25, value: 120 },
    showWireTransfer: false,
    onSuccess: goBack,
  });
  await screen.findByText('120 ريال');
  await chooseCard();
  await tap('pay');
  await screen.findByText(strings('payment_success_title'));
  await tap('continue');
  await act(prepare);
  await screen.findByText(strings('payment_dropped', { amount: '100 ريال' }));
  expect(await server.requests('makePayment')).toHaveLength(1);
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { goBack, navigate, tap } from '@/testing/userActions';

test('does not charge a payment that is still being prepared when a link opens another screen', async () => {
  server.addSavedCard('seeker', '4464040000000007');
  await renderApp({ as: 'seeker' });
  const paymentDetails = { value: 100, isOldMethod: false, payload: { type: 25 } };
  navigate('InstantPayScreen', { paymentDetails });
  fireEvent.press(await screen.findByText(strings('bank_card')));
  const releaseResponse = await server.hold('payfortDetails');
  const requestCount = (await server.requests('payfortDetails')).length;
  await tap('pay');
  await waitFor(async () => expect(await server.requests('payfortDetails')).toHaveLength(requestCount + 1));
  navigate('PaymentHistoryScreen');
  await act(releaseResponse);
  await screen.findByText(strings('payment_dropped', { amount: '100 ريال' }));
  expect(await server.requests('makePayment')).toHaveLength(0);
});

test('does not charge twice when the user has paid for the same purchase on another screen', async () => {
  server.addSavedCard('seeker', '4464040000000007');
  await renderApp({ as: 'seeker' });
  const chooseCard = async () =>
    fireEvent.press((await screen.findAllByText(strings('bank_card'))).at(-1) as never);
  navigate('InstantPayScreen', { paymentDetails: { value: 100, isOldMethod: false, payload: { type: 25 } } });
  await chooseCard();
  const releaseResponse = await server.hold('payfortDetails');
  const requestCount = (await server.requests('payfortDetails')).length;
  await tap('pay');
  await waitFor(async () => expect(await server.requests('payfortDetails')).toHaveLength(requestCount + 1));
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
  await act(releaseResponse);
  await screen.findByText(strings('payment_dropped', { amount: '100 ريال' }));
  expect(await server.requests('makePayment')).toHaveLength(1);
});

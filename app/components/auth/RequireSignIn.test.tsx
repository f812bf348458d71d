import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { enterText, navigate, tap } from '@/testing/userActions';

const chooseCard = async () => fireEvent.press(await screen.findByText(strings('bank_card')));

test('a guest must sign in before identity verification starts', async () => {
  await renderApp();
  act(() => navigate('IAMLoginScreen'));
  await enterText('hint_phone', '0500000004');
  await enterText('hint_password', 'newowner1');
  expect(await server.requests('User.getIAMUrl')).toEqual([]);
  await tap('login');
  await waitFor(async () => expect(await server.requests('User.getIAMUrl')).toHaveLength(1));
});

test('a user who resets the password after the session has expired returns to the checkout', async () => {
  await renderApp({ as: 'seeker' });
  act(() => navigate('PaymentMethodScreen', { pkg: { type_id: 30, value: 199 }, showWireTransfer: false }));
  await chooseCard();
  await enterText('card_number', '4111111111111111');
  await enterText('expiration_date', '4001');
  await enterText('card_security_code', '737');
  server.world.expireSessions();
  await tap('pay');

  await screen.findByLabelText(strings('hint_password'));
  // On a phone, an open modal would cover the sign-in form.
  expect(screen.UNSAFE_queryAllByType(Modal)).toEqual([]);
  await tap('question_forgot_password');
  await enterText('hint_phone', '0500000001');
  await tap('continue');
  await enterText('hint_password', 'a new secret');
  await enterText('hint_password_confirm', 'a new secret');
  await enterText('verification_code', String((await server.codes()).at(-1)?.code));
  await tap('reset_password');

  await chooseCard();
  const number = await screen.findByLabelText(strings('card_number'));
  expect(number.props.value).toMatch(/^4111/);
});

test('a form keeps its input when the session expires and can be sent after sign-in', async () => {
  await renderApp({ as: 'seeker' });
  act(() => navigate('NewOrderAddDescription'));
  await enterText('description', 'Near a quiet school');
  server.world.expireSessions();
  await tap('submit');

  await enterText('hint_phone', '0500000001');
  await enterText('hint_password', 'seeker123');
  await tap('login');
  const description = await screen.findByLabelText(strings('description'));
  expect(description.props.value).toBe('Near a quiet school');
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { enter, navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

const chooseCard = async () => fireEvent.press(await screen.findByText(strings('bank_card')));

test('a guest who is to prove an identity signs in before anything is asked', async () => {
  await startClient();
  act(() => navigate('IAMLoginScreen'));
  await enter('hint_phone', '0500000004');
  await enter('hint_password', 'newowner1');
  expect(await server.requests('User.getIAMUrl')).toEqual([]);
  await tap('login');
  await waitFor(async () => expect(await server.requests('User.getIAMUrl')).toHaveLength(1));
});

test('who has forgotten the password when the login runs out comes back to the checkout', async () => {
  await startClient({ as: 'seeker' });
  act(() => navigate('PaymentMethodScreen', { pkg: { type_id: 30, value: 199 }, showWireTransfer: false }));
  await chooseCard();
  await enter('card_number', '4111111111111111');
  await enter('expiration_date', '4001');
  await enter('card_security_code', '737');
  server.world.expireLogins();
  await tap('pay');

  await screen.findByLabelText(strings('hint_password'));
  // On a phone its window would lie over the sign-in.
  expect(screen.UNSAFE_queryAllByType(Modal)).toEqual([]);
  await tap('question_forgot_password');
  await enter('hint_phone', '0500000001');
  await tap('continue');
  await enter('hint_password', 'a new secret');
  await enter('hint_password_confirm', 'a new secret');
  await enter('verification_code', String((await server.codes()).at(-1)?.code));
  await tap('reset_password');

  await chooseCard();
  const number = await screen.findByLabelText(strings('card_number'));
  expect(number.props.value).toMatch(/^4111/);
});

test('a request that was described when the login ran out can be sent after the next one', async () => {
  await startClient({ as: 'seeker' });
  act(() => navigate('NewOrderAddDescription'));
  await enter('description', 'Near a quiet school');
  server.world.expireLogins();
  await tap('submit');

  await enter('hint_phone', '0500000001');
  await enter('hint_password', 'seeker123');
  await tap('login');
  const description = await screen.findByLabelText(strings('description'));
  expect(description.props.value).toBe('Near a quiet school');
});

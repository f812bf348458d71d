/*
 * Mounts the two verification screens on their own, each with the phone number in its route
 * params, and checks their reaction to the server's answers. Refusals must give exactly one error
 * message. A lost response must give a network error instead, after which saving again succeeds.
 */
import { screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { ChangeMobileVerifyScreen } from './ChangeMobileVerifyScreen';
import { RegisterVerifyScreen } from './RegisterVerifyScreen';

beforeEach(() => server.reset());

const params = { phone: '0512345678' };
const expectSingleError = async () =>
  expect(await screen.findAllByText(strings('error_invalid_vcode'))).toHaveLength(1);

// Both answers must count as a refusal, so a check for `false` alone would leave the `null` case
// without a message.
test.each([false, null])(
  'shows an error to a new user when the server answers %s to a code',
  async (checkVcode) => {
    await renderWithProviders(<RegisterVerifyScreen />, { route: 'RegisterVerifyScreen', params });
    await server.fail({ match: 'checkVcode', body: JSON.stringify({ data: { User: { checkVcode } } }) });
    await enterText('verification_code', '123456');
    await expectSingleError();
  },
);

test('shows a single error for a wrong code when the user changes the phone number', async () => {
  await renderWithProviders(<ChangeMobileVerifyScreen />, {
    as: 'seeker',
    route: 'ChangeMobileVerifyScreen',
    params,
  });
  // No code was sent in this test, so the server has nothing that these digits could match.
  await enterText('enter_verification_code', '000000');
  await tap('save');
  await expectSingleError();
});

test('accepts a code again when the first response was lost', async () => {
  const seeker = server.person('seeker');
  await renderWithProviders(<ChangeMobileVerifyScreen />, {
    as: 'seeker',
    route: 'ChangeMobileVerifyScreen',
    params,
  });
  server.world.sendCode(seeker.phone, 'phone', 512345678);
  // `at(-1)` takes the newest code, which is the one sent on the line above.
  await enterText('enter_verification_code', String(server.world.codes.at(-1)?.code));
  await server.fail({ match: 'updateChangePhone', isLost: true, once: true });
  await tap('save');
  await screen.findByText(strings('network_error'));
  await tap('save');
  await screen.findByText(strings('successful_update_phone'));
  // Save is tapped twice, yet the server's list is expected to hold a single request of this name.
  expect(await server.requests('updateChangePhone')).toHaveLength(1);
});

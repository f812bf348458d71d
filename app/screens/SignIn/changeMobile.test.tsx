/*
 * Runs a phone change through the app while its response is held back. Meanwhile the user leaves
 * the form and types on the profile screen. The late success must neither clear that text nor stop
 * it from being saved.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { enterText, goBack, tap } from '@/testing/userActions';

test('keeps the text entered on another screen while the phone number is being changed', async () => {
  const user = server.person('seeker');
  await renderApp({ as: 'seeker' });
  await tap('my_profile', 'tab');
  await tap('change_phone');
  await enterText('hint_new_phone', '0512345678');
  await tap('continue');
  await screen.findByLabelText(strings('enter_verification_code'));
  const [sent] = await server.codes();
  await enterText('enter_verification_code', String(sent?.code));
  const releaseResponse = await server.hold('updateChangePhone');
  await tap('save');

  // The response is still held here, so both screens of the phone change are left while the
  // request is pending.
  goBack();
  goBack();
  await tap('update_profile');
  await enterText('hint_about', 'Villas');
  // Read before the release, because the server is expected to drop this token afterwards.
  const formerToken = appConfig.tokens.auth.current;
  await releaseResponse();
  await screen.findByText(strings('successful_update_phone'));
  await screen.findByDisplayValue('Villas');
  await waitFor(() => expect(server.world.findUserByToken(formerToken)).toBeUndefined());
  await tap('save');
  await waitFor(() => expect(user).toMatchObject({ about: 'Villas', phone: 512345678 }));
});

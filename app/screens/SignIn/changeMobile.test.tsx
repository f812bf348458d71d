import { screen, waitFor } from '@testing-library/react-native';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { enter, goBack, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

test('whoever changes their number keeps what they have begun meanwhile', async () => {
  const user = server.person('seeker');
  await startClient({ as: 'seeker' });
  await tap('my_profile', 'tab');
  await tap('change_phone');
  await enter('hint_new_phone', '0512345678');
  await tap('continue');
  await screen.findByLabelText(strings('enter_verification_code'));
  const [sent] = await server.codes();
  await enter('enter_verification_code', String(sent?.code));
  const answer = await server.hold('updateChangePhone');
  await tap('save');

  goBack();
  goBack();
  await tap('update_profile');
  await enter('hint_about', 'Villas');
  const former = appConfig.tokens.auth.current;
  await answer();
  await screen.findByText(strings('successful_update_phone'));
  await screen.findByDisplayValue('Villas');
  await waitFor(() => expect(server.world.findLogin(former)).toBeUndefined());
  await tap('save');
  await waitFor(() => expect(user).toMatchObject({ about: 'Villas', phone: 512345678 }));
});

/*
 * Checks what users hear when the server refuses a code, and when its answer gets lost. The first
 * two tests draw a single screen and count the error messages. The last one makes the first save
 * fail and then repeats it with the same code.
 */
import { screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { ChangeMobileVerifyScreen } from './ChangeMobileVerifyScreen';
import { RegisterVerifyScreen } from './RegisterVerifyScreen';

beforeEach(() => server.reset());

const params = { phone: '0512345678' };
/**
 * Waits for the first match, then counts: two copies of the message on the screen would fail the
 * check as well.
 */
const isToldOnce = async () =>
  expect(await screen.findAllByText(strings('error_invalid_vcode'))).toHaveLength(1);

test.each([false, null])('a new user hears of a code that is answered with %s', async (checkVcode) => {
  await draw(<RegisterVerifyScreen />, { route: 'RegisterVerifyScreen', params });
  await server.fail({ match: 'checkVcode', body: JSON.stringify({ data: { User: { checkVcode } } }) });
  await enter('verification_code', '123456');
  await isToldOnce();
});

test('who changes their number hears of a wrong code once', async () => {
  await draw(<ChangeMobileVerifyScreen />, { as: 'seeker', route: 'ChangeMobileVerifyScreen', params });
  await enter('enter_verification_code', '000000');
  await tap('save');
  await isToldOnce();
});

test('a code whose answer was lost is not called wrong', async () => {
  const seeker = server.person('seeker');
  await draw(<ChangeMobileVerifyScreen />, { as: 'seeker', route: 'ChangeMobileVerifyScreen', params });
  // Puts a real code into the server's world, so that the code typed below is one the server
  // knows.
  server.world.sendCode(seeker.phone, 'phone', 512345678);
  await enter('enter_verification_code', String(server.world.codes.at(-1)?.code));
  // `once` limits the failure to the first save, so the second tap gets a normal answer.
  await server.fail({ match: 'updateChangePhone', isLost: true, once: true });
  await tap('save');
  await screen.findByText(strings('network_error'));
  await tap('save');
  await screen.findByText(strings('successful_update_phone'));
  expect(await server.requests('updateChangePhone')).toHaveLength(1);
});

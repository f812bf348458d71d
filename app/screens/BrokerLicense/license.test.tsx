import { fireEvent, screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { BMLVerificationScreen } from './BMLVerificationScreen';

beforeEach(() => server.reset());

const send = () => screen.getByRole('button', { name: strings('send') });
const own = 'http://localhost:8080/site/licenses/1200010003';

test.each([
  ['the own licence', own, 'bml_license_exists'],
  ['another one', own.replace(/3$/, '4'), 'bml_license_verified'],
  ['no licence', 'http://localhost:8080/site/blog', 'bml_invalid_license'],
] as const)('what is told of %s', async (_, url, told) => {
  await draw(<BMLVerificationScreen />, { as: 'broker', route: 'BMLVerificationScreen' });
  expect(send()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText(strings('add_license_link')), url);
  fireEvent.press(send());
  await screen.findByText(strings(told));
  expect(screen.getByLabelText(strings('add_license_link'))).toHaveProp('value', url);
});

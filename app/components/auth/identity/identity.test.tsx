import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { WebView } from '@/platform/web';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { checkVerified, IAMLoginScreen } from '.';

jest.mock('@/platform/web', () => ({ WebView: jest.fn(() => null) }));

const page = () => jest.mocked(WebView).mock.lastCall?.[0];
const isVerified = () => Boolean(appStore.getState().auth.user?.iam_verified);

async function finish() {
  await waitFor(() => expect(page()).toBeDefined());
  server.person('newOwner').iam_verified = 1;
  for (const step of ['?state=1', '?state=1', '#']) page()?.onAddress?.(`https://id.example/nic/iam${step}`);
}

beforeEach(async () => {
  await server.reset();
  jest.mocked(WebView).mockClear();
});

test('the end of the page, told three times, leads on once and brings the fresh record', async () => {
  const params = {
    desiredService: 'new_listing',
    returnTo: 'SelectCategoryScreen',
    returnToParams: { isDailyRent: true },
  } as const;
  const { opened } = await draw(<IAMLoginScreen returnTo="AccountScreen" />, {
    as: 'newOwner',
    route: 'IAMLoginScreen',
    params,
  });
  await finish();
  expect(opened).toEqual([{ name: 'SelectCategoryScreen', params: { isDailyRent: true } }]);
  const [asked] = await server.requests('User.getIAMUrl');
  expect(asked?.variables).toEqual({ desired_service: 'new_listing' });
  await waitFor(() => expect(isVerified()).toBe(true));
});

test('a screen for verified users takes the place of the sign-in, which asks for the number by now', async () => {
  const Private = checkVerified(() => <Text>private</Text>, 'MapScreen', 'private_listing');
  await draw(<Private />, { as: 'newOwner' });
  const number = await screen.findByLabelText(strings('id_number'));
  expect(page()).toBeUndefined();
  fireEvent.changeText(number, '1044100004');
  fireEvent.press(screen.getByRole('button', { name: strings('check') }));
  await finish();
  await screen.findByText('private');
});

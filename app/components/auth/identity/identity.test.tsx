import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { WebView } from '@/platform/web';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { checkVerified, IAMLoginScreen } from '.';

jest.mock('@/platform/web', () => ({ WebView: jest.fn(() => null) }));

const page = () => jest.mocked(WebView).mock.lastCall?.[0];
const isVerified = () => Boolean(appStore.getState().auth.user?.iam_verified);

async function finish() {
  await waitFor(() => expect(page()).toBeDefined());
  server.person('newOwner').iam_verified = 1;
  for (const step of ['?state=1', '?state=1', '#'])
    page()?.onUrlChange?.(`https://id.example/nic/iam${step}`);
}

beforeEach(async () => {
  await server.reset();
  jest.mocked(WebView).mockClear();
});

test('the last URL, reported three times, opens the next screen once and reloads the user', async () => {
  const params = {
    desiredService: 'new_listing',
    returnTo: 'SelectCategoryScreen',
    returnToParams: { isDailyRent: true },
  } as const;
  const { opened } = await renderWithProviders(<IAMLoginScreen returnTo="AccountScreen" />, {
    as: 'newOwner',
    route: 'IAMLoginScreen',
    params,
  });
  await finish();
  expect(opened).toEqual([{ name: 'SelectCategoryScreen', params: { isDailyRent: true } }]);
  const [request] = await server.requests('User.getIAMUrl');
  expect(request?.variables).toEqual({ desired_service: 'new_listing' });
  await waitFor(() => expect(isVerified()).toBe(true));
});

test('the second attempt asks for the ID number, and the protected screen opens after verification', async () => {
  const Private = checkVerified(() => <Text>private</Text>, 'MapScreen', 'private_listing');
  await renderWithProviders(<Private />, { as: 'newOwner' });
  const number = await screen.findByLabelText(strings('id_number'));
  expect(page()).toBeUndefined();
  fireEvent.changeText(number, '1044100004');
  fireEvent.press(screen.getByRole('button', { name: strings('check') }));
  await finish();
  await screen.findByText('private');
});

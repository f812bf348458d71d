import { configureStore } from '@reduxjs/toolkit';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { blocked, followed, getPublicInfo } from '@/app/api/users';
import { queryClient } from '@/app/core/queryClient';
import { type AppStore, appStore, setAppStore } from '@/app/core/store';
import type { PublicUser, Review, User } from '@/app/domain';
import { authReducer, generalReducer, login } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { OwnerDetails } from './OwnerDetails';
import { ProfileMenu } from './ProfileMenu';
import { ProfileScreen } from './ProfileScreen';
import { reasonText } from './ReviewCard';

const mockNavigate = jest.fn();
jest.mock('@/app/core/navigation', () => ({
  ...jest.requireActual('@/app/core/navigation'),
  useAppNavigation: () => ({ navigate: mockNavigate }),
  useAppRoute: () => ({ params: { user_id: 8 } }),
}));
jest.mock('@/app/api/users', () => ({
  ...jest.requireActual('@/app/api/users'),
  followed: jest.fn(async () => false),
  blocked: jest.fn(async () => false),
  getPublicInfo: jest.fn(),
  getReviewsInfo: async () => null,
}));
jest.mock('@/app/api/info', () => ({ useConfigurations: () => ({}) }));

function show(element: ReactElement, signedIn?: Partial<User>) {
  const store = configureStore({ reducer: { auth: authReducer, general: generalReducer } });
  setAppStore(store as unknown as AppStore);
  if (signedIn) appStore.dispatch(login({ token: 'a login', user: { user_id: 7, ...signedIn } as User }));
  return render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>{element}</Provider>
    </QueryClientProvider>,
  );
}

beforeEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
});
afterAll(() => queryClient.clear());

const account: TranslationKey[] = ['update_profile', 'change_password', 'change_phone'];

test.each<[string, Partial<User>, number, TranslationKey[]]>([
  [
    'a verified office manager',
    { iam_verified: 1, manager_id: 7 },
    7,
    [...account, 'financial_settings', 'logout'],
  ],
  [
    'an employee who is not verified',
    { manager_id: 9 },
    7,
    ['VERIFY_IAM_SCREEN', ...account, 'leave_office_request', 'logout'],
  ],
  ['a visitor', {}, 8, ['unfollow_user', 'block_user', 'report_user']],
])('the options of %s', async (_, signedIn, user_id, labels) => {
  jest.mocked(followed).mockResolvedValue(true);
  show(<ProfileMenu user={{ user_id }} myProfile={user_id === 7} />, signedIn);
  if (user_id === 8) await waitFor(() => expect(blocked).toHaveBeenCalledWith(8));
  fireEvent.press(await screen.findByRole('button', { name: strings('options') }));
  await screen.findByText(strings(labels[0] ?? 'options'));
  const shown = screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
  expect(shown.slice(-labels.length)).toEqual(labels.map((label) => strings(label)));
});

test('a guest has no options', () => {
  show(<ProfileMenu user={{ user_id: 8 }} myProfile={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['https://example.com/licence', 1],
  ['javascript:alert(1)', 0],
])('a licence at %s opens %i pages', (bml_url, pages) => {
  const user = { user_id: 8, bml_license_number: '12', bml_url, create_time: 1 } as PublicUser;
  show(<OwnerDetails user={user} />);
  fireEvent.press(screen.getByText(/\(12\)/));
  expect(mockNavigate).toHaveBeenCalledTimes(pages);
});

test('a profile that could not be loaded can be asked for again', async () => {
  jest.mocked(getPublicInfo).mockRejectedValue(new Error('down'));
  show(<ProfileScreen />);
  fireEvent.press(await screen.findByRole('button', { name: strings('retry') }));
  await waitFor(() => expect(getPublicInfo).toHaveBeenCalledTimes(2));
});

test('only the best rating tells its reasons', () => {
  const review = { value: 5, reason: 'professional,helpful' } as Review;
  expect(reasonText(review)).toBe(`${strings('professional')} , ${strings('helpful')}`);
  expect(reasonText({ ...review, value: 2 })).toBe('');
});

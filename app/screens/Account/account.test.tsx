import { configureStore } from '@reduxjs/toolkit';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setUser } from '@/app/api/users';
import { openImagePicker } from '@/app/core/permissions';
import { queryClient } from '@/app/core/queryClient';
import { notifySessionChange } from '@/app/core/session';
import { type AppStore, appStore, setAppStore } from '@/app/core/store';
import { uploadFile } from '@/app/core/upload/uploadFile';
import type { User } from '@/app/domain';
import { authReducer, generalReducer, login, resetAuthState, updateUser } from '@/app/state';
import { strings } from '@/app/texts';
import { analytics } from '@/platform/analytics';
import { UpdateProfileScreen } from './UpdateProfileScreen';
import { useAccountSections } from './useAccountSections';
import { formatWalletPointsAsRiyals } from './WalletCard';

jest.mock('@/app/core/navigation', () => ({
  ...jest.requireActual('@/app/core/navigation'),
  useAppNavigation: () => ({ navigate: jest.fn() }),
  useAppRoute: () => ({ params: undefined }),
  useCloseFormScreens: () => ({ end: jest.fn() }),
}));
jest.mock('@/app/api/users', () => ({ ...jest.requireActual('@/app/api/users'), setUser: jest.fn() }));
jest.mock('@/app/api/info', () => ({ useConfigurations: () => ({}) }));
jest.mock('@/app/core/permissions', () => ({
  openImagePicker: jest.fn(),
  requestImagePermissions: async () => true,
}));
jest.mock('@/app/core/upload/uploadFile', () => ({ uploadFile: jest.fn() }));
jest.mock('@/app/core/upload/images', () => ({ compressImage: async () => new ArrayBuffer(1) }));

const user = {
  user_id: 7,
  phone: 500000001,
  name: 'Sara',
  email: 'sara@example.com',
  about: '',
  chosen_user_type: 'owner',
} as User;

function createWrapper(fields: Partial<User> = {}) {
  const store = configureStore({ reducer: { auth: authReducer, general: generalReducer } });
  setAppStore(store as unknown as AppStore);
  appStore.dispatch(login({ token: 'a login', user: { ...user, ...fields } }));
  return ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>{children}</Provider>
    </QueryClientProvider>
  );
}

beforeEach(() => jest.clearAllMocks());
afterAll(() => queryClient.clear());

test.each<[string, Partial<User>, string[] | undefined]>([
  ['a subscriber without listings', { paid: 1 }, undefined],
  ['a user with listings', { listings: 2 }, ['verify_your_office']],
  ['a verified user', { iam_verified: 1 }, ['add_fal_license']],
  ['a premium agent', { paid: 2 }, ['control_panel', 'my_neighborhood', 'office_location']],
])('shows the office tools of %s', (_, fields, labels) => {
  const { result } = renderHook(useAccountSections, { wrapper: createWrapper(fields) });
  const offices = result.current.find(({ title }) => title === 'offices');
  expect(offices?.rows.map(({ label }) => label)).toEqual(labels);
});

test('logs a sign-out for the user who signs out', () => {
  const logged: unknown[] = [];
  jest.spyOn(analytics, 'logEvent').mockImplementation(async (name) => void logged.push(name));
  jest.spyOn(analytics, 'setUserId').mockImplementation(async (id) => void logged.push(id));
  const { result } = renderHook(useAccountSections, { wrapper: createWrapper() });
  const rows = result.current.flatMap((section) => section.rows);
  act(() => rows.find(({ label }) => label === 'logout')?.onPress());
  expect(logged).toEqual(['7', 'logout', null]);
});

test('shows the wallet balance in riyals', () => {
  expect([0, 100, 250, 123456700].map(formatWalletPointsAsRiyals)).toEqual([
    strings('no_balance'),
    `1 ${strings('sar')}`,
    `2.5 ${strings('sar')}`,
    `1,234,567 ${strings('sar')}`,
  ]);
});

function holdUpload() {
  const upload = { finish: (_: { fileName: string }) => {}, fail: (_: Error) => {} };
  jest.mocked(uploadFile).mockReturnValue(
    new Promise((resolve, reject) => {
      upload.finish = resolve as typeof upload.finish;
      upload.fail = reject;
    }),
  );
  return upload;
}

async function choosePicture() {
  jest
    .mocked(openImagePicker)
    .mockResolvedValue({ images: [{ path: 'file:///new.jpg' } as never], x: 0, y: 0 });
  fireEvent.press(screen.getByRole('button', { name: strings('change_image') }));
  fireEvent.press(screen.getByRole('button', { name: strings('add_image_from_files') }));
  await waitFor(() => expect(uploadFile).toHaveBeenCalled());
}
const save = () => fireEvent.press(screen.getByRole('button', { name: strings('save') }));

test('shows an email error until the address is corrected', async () => {
  render(<UpdateProfileScreen />, { wrapper: createWrapper() });
  const enterEmail = (email: string) =>
    fireEvent.changeText(screen.getByLabelText(strings('hint_email')), email);
  enterEmail('sara@');
  save();
  await screen.findByText(strings('enter_email_error'));
  enterEmail('sara@example.org');
  await waitFor(() => expect(screen.queryByText(strings('enter_email_error'))).toBeNull());
});

test('saves only the changed fields, after the new picture is uploaded', async () => {
  render(<UpdateProfileScreen />, { wrapper: createWrapper() });
  fireEvent.changeText(screen.getByLabelText(strings('hint_about')), 'Villas');
  // The server's data arrives while the user is typing.
  act(() => appStore.dispatch(updateUser({ user: { ...user, name: 'Sara A.', about: 'Old' } })));
  expect(screen.getByLabelText(strings('hint_about')).props.value).toBe('Villas');
  expect(screen.getByLabelText(strings('hint_name')).props.value).toBe('Sara A.');

  const upload = holdUpload();
  await choosePicture();
  save();
  await act(async () => {});
  expect(setUser).not.toHaveBeenCalled();
  await act(async () => upload.finish({ fileName: 'stored.jpg' }));
  await waitFor(() => expect(setUser).toHaveBeenCalledWith({ about: 'Villas', img: 'stored.jpg' }));
});

test('does not save a profile into the next user’s account when the user changes during the picture upload', async () => {
  render(<UpdateProfileScreen />, { wrapper: createWrapper() });
  const upload = holdUpload();
  await choosePicture();
  save();
  await act(async () => {});
  act(notifySessionChange);
  await act(async () => upload.finish({ fileName: 'stored.jpg' }));
  expect(setUser).not.toHaveBeenCalled();
});

test('uploads the picture again after an expired session, but waits until the user saves again', async () => {
  render(<UpdateProfileScreen />, { wrapper: createWrapper() });
  holdUpload();
  await choosePicture();
  save();
  await act(async () => {});
  jest.mocked(uploadFile).mockResolvedValue({ fileName: 'stored.jpg' } as never);
  await act(async () => appStore.dispatch(resetAuthState()));
  await act(async () => appStore.dispatch(login({ token: 'a new login', user })));
  expect(uploadFile).toHaveBeenCalledTimes(2);
  await act(async () => {});
  expect(setUser).not.toHaveBeenCalled();
  save();
  await waitFor(() => expect(setUser).toHaveBeenCalledWith({ img: 'stored.jpg' }));
});

test('does not save the profile by itself when the picture upload fails', async () => {
  render(<UpdateProfileScreen />, { wrapper: createWrapper() });
  const upload = holdUpload();
  await choosePicture();
  save();
  await act(async () => upload.fail(new Error('offline')));
  expect(setUser).not.toHaveBeenCalled();
  save();
  await waitFor(() => expect(setUser).toHaveBeenCalledWith({}));
});

test('shows errors for a short name, an invalid email address, and an unknown user type', async () => {
  render(<UpdateProfileScreen />, {
    wrapper: createWrapper({ name: 'Al', email: null, chosen_user_type: 'guest' }),
  });
  save();
  for (const error of ['enter_username_error', 'enter_email_error', 'chosen_user_type_error'] as const) {
    expect(await screen.findByText(strings(error))).toBeTruthy();
  }
  expect(setUser).not.toHaveBeenCalled();
});

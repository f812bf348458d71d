import { getInitialNotification, getToken, hasPermission, onMessage } from '@react-native-firebase/messaging';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { currentScreen, navigationRef, openFromOutside, openOnTop } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { openChat, setText } from '@/app/state';
import { strings } from '@/app/texts';
import { storage } from '@/platform/storage';
import { returnToApp } from '@/testing/clock';
import { answerPermissionRequests } from '@/testing/device/permissions';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { enterText, goBack, navigate, tap } from '@/testing/userActions';
import { navigateToChatScreenIfMsgIdIncluded } from './startup/Notification';

test('the app starts and shows listings on the map', async () => {
  const obsoleteKeys = ['appraisal_first_form', 'appraisal_second_form', 'appraisal_third_form'];
  for (const name of obsoleteKeys) await storage.setItem(name, '{"name":"Sara"}');
  await renderApp();
  // Markers of listings show a price. Markers of service providers show a name.
  expect((await screen.findAllByRole('button', { name: /^[\d.]+ ألف$/ })).length).toBeGreaterThan(10);
  // At startup, the app deletes forms that earlier versions left in storage.
  expect(await Promise.all(obsoleteKeys.map(storage.getItem))).toEqual([null, null, null]);
});

test('a guest opens a listing from the list, signs in, and adds it to the favorites', async () => {
  await renderApp();
  await tap('show_list');
  const [price] = await screen.findAllByText(/ريال/);
  fireEvent.press(price as never);
  const number = await screen.findByText(/^52\d{5}$/);
  const id = Number(number.props.children);

  await tap('favorites');
  await enterText('hint_phone', '0500000001');
  await enterText('hint_password', 'seeker123');
  await tap('login');
  expect(await screen.findByText(strings('login_successfully'))).toBeTruthy();
  await tap('favorites');
  await waitFor(() => expect(server.person('seeker').favs).toContain(id));

  goBack();
  await tap('back');
  expect(await screen.findByRole('tab', { name: strings('for_sale') })).toBeTruthy();
});

test('a link opens another listing while the map of the first listing is open', async () => {
  await renderApp();
  const [first, second] = server.world.listings.keys();
  for (const listingId of [first, second]) {
    act(() => openFromOutside(() => openOnTop('ListingScreen', { listingId })));
    await tap('ad_detail_location_surrounding');
    expect(await screen.findByRole('button', { name: strings('location') })).toBeTruthy();
  }
});

test('a host’s referral code applies again when the user returns from another listing', async () => {
  await renderApp();
  const [first, second] = server.world.listings.keys();
  const code = () => appStore.getState().general.referralCode;
  act(() => openFromOutside(() => openOnTop('ListingScreen', { listingId: first, referralCode: 'R7' })));
  await waitFor(() => expect(code()).toBe('R7'));
  act(() => navigationRef.dispatch(StackActions.push('ListingScreen', { listingId: second })));
  await waitFor(() => expect(code()).toBeUndefined());
  goBack();
  await waitFor(() => expect(code()).toBe('R7'));
});

test('the app fetches an owner’s license requests only once at startup', async () => {
  await renderApp({ as: 'owner' });
  await screen.findByRole('button', { name: /ترخيص إعلانك/ });
  expect(await server.requests('LicensingRequests.getLicensingRequests')).toHaveLength(1);
});

test('a screen keeps its unsaved input when a link opens the map', async () => {
  const address = 'https://licenses.example/1200010003';
  await renderApp({ as: 'owner' });
  act(() => navigate('BMLVerificationScreen'));
  await enterText('add_license_link', address);
  act(() => openFromOutside(() => openOnTop('MapScreen')));
  goBack();
  expect(await screen.findByLabelText(strings('add_license_link'))).toHaveProp('value', address);
});

const messageToOwner = () => {
  const [seeker, owner] = [server.person('seeker'), server.person('owner')];
  return { messageId: '1', data: { msg_id: `${seeker.user_id}-${owner.user_id}` } };
};

test('a link and a push message open their screens after the back button has closed the app', async () => {
  const [listing] = server.world.listings.keys();
  const openAgain = async (getInitialValue: jest.Mock, value: unknown) => {
    screen.unmount();
    let resolveInitialValue = (_: unknown) => {};
    getInitialValue.mockReturnValueOnce(new Promise((resolve) => (resolveInitialValue = resolve)));
    await renderApp({ as: 'owner' });
    resolveInitialValue(value);
  };
  await renderApp({ as: 'owner' });

  await openAgain(jest.mocked(Linking.getInitialURL), `tarviksa://ad/${listing}`);
  expect(await screen.findByText(String(listing))).toBeTruthy();
  // The push token never arrives. The message must open anyway.
  jest.mocked(getToken).mockReturnValue(new Promise(() => undefined));
  await openAgain(jest.mocked(getInitialNotification), messageToOwner());
  expect(await screen.findByText(String(server.person('seeker').name))).toBeTruthy();
  jest.mocked(getToken).mockResolvedValue('push-token');
  screen.unmount();
});

test('a push message opens its chat after the user has allowed notifications in the settings', async () => {
  jest.mocked(hasPermission).mockResolvedValue(0);
  answerPermissionRequests({ POST_NOTIFICATIONS: false });
  await renderApp({ as: 'owner' });
  await waitFor(() => expect(appStore.getState().auth.user).toBeTruthy());
  const message = { ...messageToOwner(), messageId: '2' };
  jest.mocked(getInitialNotification).mockResolvedValueOnce(message as never);
  jest.mocked(hasPermission).mockResolvedValue(1);
  returnToApp();
  expect(await screen.findByText(String(server.person('seeker').name))).toBeTruthy();
  screen.unmount();
});

test('the chat keeps the unsent text when a push message of the same chat is opened', async () => {
  await renderApp({ as: 'owner' });
  await waitFor(() => expect(appStore.getState().auth.user).toBeTruthy());
  await act(() => navigateToChatScreenIfMsgIdIncluded(messageToOwner()));
  await enterText('hint_enter_message', 'The flat is');
  await act(() => navigateToChatScreenIfMsgIdIncluded(messageToOwner()));
  expect(screen.getByLabelText(strings('hint_enter_message'))).toHaveProp('value', 'The flat is');
  screen.unmount();
});

test('a push message that opens late does not replace a chat in which the user is typing', async () => {
  await renderApp({ as: 'owner' });
  await waitFor(() => expect(appStore.getState().auth.user).toBeTruthy());
  await act(async () => {
    let late = navigateToChatScreenIfMsgIdIncluded(messageToOwner());
    appStore.dispatch(openChat({ user: server.person('broker') }));
    await late;
    late = navigateToChatScreenIfMsgIdIncluded(messageToOwner());
    appStore.dispatch(setText('My IBAN is'));
    await late;
  });
  expect(appStore.getState().chat.user?.user_id).toBe(server.person('broker').user_id);
  screen.unmount();
});

test('a new message shows a toast and stays unread while another screen covers its chat', async () => {
  const listeners = new Set<(message: never) => void>();
  jest.mocked(onMessage).mockImplementation((_, listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const { messageId, data } = messageToOwner();
  const message = { messageId, data, notification: { body: 'are you there?' } };
  await renderApp({ as: 'owner' });
  await waitFor(() => expect(appStore.getState().auth.user).toBeTruthy());
  await act(() => navigateToChatScreenIfMsgIdIncluded(message));
  await waitFor(() => expect(appStore.getState().chat.offset).toBeDefined());
  act(() => navigate('WalletScreen'));
  await waitFor(() => expect(currentScreen()).toBe('WalletScreen'));

  const fetched = await server.requests('Chat.threads');
  for (const listener of listeners) listener(message as never);
  await screen.findByText(/are you there/);
  expect(await server.requests('Chat.threads')).toHaveLength(fetched.length);
  screen.unmount();
});

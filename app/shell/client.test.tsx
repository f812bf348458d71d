import { getInitialNotification, getToken, hasPermission, onMessage } from '@react-native-firebase/messaging';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { currentScreen, navigationRef, openFromOutside, openOnTop } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { openChat, setText } from '@/app/state';
import { strings } from '@/app/texts';
import { storage } from '@/platform/storage';
import { startClient } from '@/testing/client';
import { returnToApp } from '@/testing/clock';
import { decideWhenAsked } from '@/testing/device/permissions';
import { enter, goBack, navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { navigateToChatScreenIfMsgIdIncluded } from './startup/Notification';

test('the client starts and finds its listings', async () => {
  const left = ['appraisal_first_form', 'appraisal_second_form', 'appraisal_third_form'];
  for (const name of left) await storage.setItem(name, '{"name":"Sara"}');
  await startClient();
  // Service providers bear names, homes their price.
  expect((await screen.findAllByRole('button', { name: /^[\d.]+ ألف$/ })).length).toBeGreaterThan(10);
  // An earlier version's, which nothing reads any more.
  expect(await Promise.all(left.map(storage.getItem))).toEqual([null, null, null]);
});

test('from the map over the list to a home, which is kept after signing in', async () => {
  await startClient();
  await tap('show_list');
  const [price] = await screen.findAllByText(/ريال/);
  fireEvent.press(price as never);
  const number = await screen.findByText(/^52\d{5}$/);
  const id = Number(number.props.children);

  await tap('favorites');
  await enter('hint_phone', '0500000001');
  await enter('hint_password', 'seeker123');
  await tap('login');
  expect(await screen.findByText(strings('login_successfully'))).toBeTruthy();
  await tap('favorites');
  await waitFor(() => expect(server.person('seeker').favs).toContain(id));

  goBack();
  await tap('back');
  expect(await screen.findByRole('tab', { name: strings('for_sale') })).toBeTruthy();
});

test('a link to another home leads on from the surroundings of the first', async () => {
  await startClient();
  const [first, second] = server.world.listings.keys();
  for (const listingId of [first, second]) {
    act(() => openFromOutside(() => openOnTop('ListingScreen', { listingId })));
    await tap('ad_detail_location_surrounding');
    expect(await screen.findByRole('button', { name: strings('location') })).toBeTruthy();
  }
});

test('a host’s link counts again when its guest is back from another home', async () => {
  await startClient();
  const [first, second] = server.world.listings.keys();
  const code = () => appStore.getState().general.referralCode;
  act(() => openFromOutside(() => openOnTop('ListingScreen', { listingId: first, referralCode: 'R7' })));
  await waitFor(() => expect(code()).toBe('R7'));
  act(() => navigationRef.dispatch(StackActions.push('ListingScreen', { listingId: second })));
  await waitFor(() => expect(code()).toBeUndefined());
  goBack();
  await waitFor(() => expect(code()).toBe('R7'));
});

test('an owner’s open requests for licenses are fetched once, for the map and its notes', async () => {
  await startClient({ as: 'owner' });
  await screen.findByRole('button', { name: /ترخيص إعلانك/ });
  expect(await server.requests('LicensingRequests.getLicensingRequests')).toHaveLength(1);
});

test('what is being typed is there again after a link to the map', async () => {
  const address = 'https://licenses.example/1200010003';
  await startClient({ as: 'owner' });
  act(() => navigate('BMLVerificationScreen'));
  await enter('add_license_link', address);
  act(() => openFromOutside(() => openOnTop('MapScreen')));
  goBack();
  expect(await screen.findByLabelText(strings('add_license_link'))).toHaveProp('value', address);
});

const messageToOwner = () => {
  const [seeker, owner] = [server.person('seeker'), server.person('owner')];
  return { messageId: '1', data: { msg_id: `${seeker.user_id}-${owner.user_id}` } };
};

test('a link, and then a message, open the app that the way back has closed', async () => {
  const [listing] = server.world.listings.keys();
  const openAgain = async (ask: jest.Mock, opening: unknown) => {
    screen.unmount();
    let tell = (_: unknown) => {};
    ask.mockReturnValueOnce(new Promise((resolve) => (tell = resolve)));
    await startClient({ as: 'owner' });
    tell(opening);
  };
  await startClient({ as: 'owner' });

  await openAgain(jest.mocked(Linking.getInitialURL), `tarviksa://ad/${listing}`);
  expect(await screen.findByText(String(listing))).toBeTruthy();
  // The token may take as long as it likes.
  jest.mocked(getToken).mockReturnValue(new Promise(() => undefined));
  await openAgain(jest.mocked(getInitialNotification), messageToOwner());
  expect(await screen.findByText(String(server.person('seeker').name))).toBeTruthy();
  jest.mocked(getToken).mockResolvedValue('push-token');
  screen.unmount();
});

test('a message opens the app once notifications were allowed in the settings', async () => {
  jest.mocked(hasPermission).mockResolvedValue(0);
  decideWhenAsked({ POST_NOTIFICATIONS: false });
  await startClient({ as: 'owner' });
  await waitFor(() => expect(appStore.getState().auth.user).toBeTruthy());
  const message = { ...messageToOwner(), messageId: '2' };
  jest.mocked(getInitialNotification).mockResolvedValueOnce(message as never);
  jest.mocked(hasPermission).mockResolvedValue(1);
  returnToApp();
  expect(await screen.findByText(String(server.person('seeker').name))).toBeTruthy();
  screen.unmount();
});

test('what is being written to somebody stays when their message is opened', async () => {
  await startClient({ as: 'owner' });
  await waitFor(() => expect(appStore.getState().auth.user).toBeTruthy());
  await act(() => navigateToChatScreenIfMsgIdIncluded(messageToOwner()));
  await enter('hint_enter_message', 'The flat is');
  await act(() => navigateToChatScreenIfMsgIdIncluded(messageToOwner()));
  expect(screen.getByLabelText(strings('hint_enter_message'))).toHaveProp('value', 'The flat is');
  screen.unmount();
});

test('a message that opens late takes over no conversation in which somebody writes', async () => {
  await startClient({ as: 'owner' });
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

test('a message is told of, and stays unread, while a page lies over its conversation', async () => {
  const listeners = new Set<(message: never) => void>();
  jest.mocked(onMessage).mockImplementation((_, listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const { messageId, data } = messageToOwner();
  const message = { messageId, data, notification: { body: 'are you there?' } };
  await startClient({ as: 'owner' });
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

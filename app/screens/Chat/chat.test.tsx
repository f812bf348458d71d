import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Linking } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { fetchMsgList } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { login, openChat, resetAuthState, setUploadedImage } from '@/app/state';
import { strings } from '@/app/texts';
import { returnToApp, sendAppToBackground } from '@/testing/clock';
import { screenTasks } from '@/testing/device/modules';
import { recorders, soundPlayers } from '@/testing/device/players';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { type Account, server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { toast } from '@/ui-kit';
import { ChatListScreen } from './ChatListScreen';
import { ChatScreen } from './ChatScreen';

type Conversations = typeof import('@/local-server/chat/conversations');

const mockOrigin = () => server.url;
jest.mock('socket.io-client', () => ({
  io: (_: string, options: object) => jest.requireActual('socket.io-client').io(mockOrigin(), options),
}));
// Simulates a server that changes the messages it receives.
const mockChanges: Record<string, object> = {
  'is it free?': { img: '', payload: '' },
  'call 0500000004': { content: 'call 05********' },
  '0500000004': { content: '05XXXXXXXX' },
};
const lostTexts = ['hello?!', '0500000005'];
const mockLost = new Set(lostTexts);
jest.mock('@/local-server/chat/conversations', () => {
  const conversations = jest.requireActual<Conversations>('@/local-server/chat/conversations');
  const write = (...[world, from, to, message, listingId]: Parameters<Conversations['write']>) => {
    const content = message.content ?? '';
    if (mockLost.delete(content)) return undefined;
    return conversations.write(world, from, to, { ...message, ...mockChanges[content] }, listingId);
  };
  return { ...conversations, write };
});
jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
jest.mock('@/app/core/upload/images', () => ({ compressImage: async () => new ArrayBuffer(1) }));

const getUserId = (account: Account) => server.person(account).user_id;
const openConversation = (account: Account, listing?: { id: number }) =>
  act(() => appStore.dispatch(openChat({ user: { user_id: getUserId(account), name: account }, listing })));
const writeMessage = (from: Account, to: Account, content: string) =>
  server.chat('/chat/write', { from: getUserId(from), to: getUserId(to), content });
const getRequestedIds = async () =>
  (await server.requests('Chat.threads')).map(({ variables }) => (variables as { msg_id: string }).msg_id);

/** Returns the texts that the conversation shows, the latest first. Excludes those that are still being sent. */
const getReceivedTexts = () =>
  appStore.getState().chat.sections.flatMap(({ data }) => data.map(({ content }) => content));

const notSent = (text: string) => `${strings('message_not_sent')}: ${text}`;

const getUnsentTexts = () =>
  screen.queryAllByText(new RegExp(notSent(''))).map(({ props }) => props.children);

const renderChat = () => renderWithProviders(<ChatScreen />, { as: 'newOwner', route: 'ChatScreen' });

beforeEach(() => server.reset());

test('ignores messages that load after another conversation was opened', async () => {
  await writeMessage('owner', 'newOwner', 'from the owner');
  await writeMessage('manager', 'newOwner', 'from the manager');
  await renderChat();
  const releaseFirst = await server.hold('Chat.threads');
  openConversation('owner');
  await waitFor(async () => expect(await getRequestedIds()).toHaveLength(1));
  openConversation('manager');
  await screen.findByText('from the manager');
  await releaseFirst();
  expect(screen.queryByText('from the owner')).toBeNull();
});

test('leaves no gap if messages were missed before the user sent one', async () => {
  const texts = ['first', ...Array.from({ length: 25 }, (_, index) => `missed ${index}`), 'own'];
  await writeMessage('owner', 'newOwner', 'first');
  await renderChat();
  openConversation('owner');
  await screen.findByText('first');
  await server.chat('/chat/line', { up: false });
  for (const text of texts.slice(1, -1)) await writeMessage('owner', 'newOwner', text);
  await enterText('hint_enter_message', 'own');
  await tap('send');
  await screen.findByText('own');
  sendAppToBackground();
  returnToApp();
  await screen.findByText('missed 24');
  const latestFirst = getReceivedTexts();
  expect(latestFirst.reverse()).toEqual(texts.slice(-latestFirst.length));
});

test('finds out only once which user id comes first in a conversation id', async () => {
  await writeMessage('newOwner', 'owner', 'hello');
  await renderChat();
  openConversation('owner');
  await screen.findByText('hello');
  const [userId, otherUserId] = [getUserId('newOwner'), getUserId('owner')];
  expect(await getRequestedIds()).toEqual([`${otherUserId}-${userId}`, `${userId}-${otherUserId}`]);
  expect(appStore.getState().chat.msgId).toBe(`${userId}-${otherUserId}`);
});

test('sends and receives messages, and lists rejected messages above the input', async () => {
  await renderChat();
  openConversation('broker', { id: 88 });
  expect(await screen.findByDisplayValue(strings('chat_initial_message', { id: '#88' }))).toBeTruthy();
  await tap('send');
  await waitFor(() => expect(screen.getAllByText(/#88/)).not.toHaveLength(0));
  await writeMessage('broker', 'newOwner', 'yes, it is free');
  await screen.findByText('yes, it is free');
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('broker: yes, it is free');

  await server.chat('/chat/line', { up: false });
  const error = 'Out of order';
  const rejectMessage = await server.hold('Chat.send', { error });
  await server.fail({ match: 'Chat.send', error });
  for (const text of ['when?', 'hello?', 'hello?']) {
    await enterText('hint_enter_message', text);
    await tap('send');
  }
  await enterText('hint_enter_message', 'today');
  await rejectMessage();
  const expectAllInOrder = () =>
    waitFor(() => expect(getUnsentTexts()).toEqual(['when?', 'hello?', 'hello?'].map(notSent)));
  await expectAllInOrder();
  expect(screen.getByDisplayValue('today')).toBeTruthy();
  fireEvent.press(screen.getAllByLabelText(strings('retry'))[0] as ReactTestInstance);
  await waitFor(() => expect(getUnsentTexts()).toHaveLength(2));
  await expectAllInOrder();

  // The same text again is another message, not a retry.
  await enterText('hint_enter_message', 'when?');
  await tap('send');
  await waitFor(() => expect(getUnsentTexts()).toEqual(['when?', 'hello?', 'hello?', 'when?'].map(notSent)));
});

test('sends messages in the order in which they were entered, even if the first one is slow', async () => {
  await renderChat();
  openConversation('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  const releaseFirst = await server.hold('Chat.send');
  const texts = ['one', 'two', 'three'];
  for (const text of texts) {
    await enterText('hint_enter_message', text);
    await tap('send');
  }
  // Messages that take long to send are shown above the input, also after the conversation was left.
  for (const text of texts) await screen.findByText(text);
  openConversation('manager');
  expect(screen.queryByText('one')).toBeNull();
  openConversation('owner');
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  await releaseFirst();
  await waitFor(() => {
    const latestFirst = appStore.getState().chat.sections.flatMap(({ data }) => data);
    expect(latestFirst.map(({ content }) => content).reverse()).toEqual(texts);
  });
  for (const text of texts) expect(screen.getAllByText(text)).toHaveLength(1);
});

test.each([
  ['with an empty picture', 'is it free?', 'is it free?'],
  ['with a hidden number', 'call 0500000004', 'call 05********'],
  ['as a hidden number', '0500000004', '05XXXXXXXX'],
])(
  'does not resend a message that the server returned %s when the connection is lost',
  async (_, sentText, shownText) => {
    await renderChat();
    openConversation('owner');
    await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
    await enterText('hint_enter_message', sentText);
    await tap('send');
    await screen.findByText(shownText);
    await server.chat('/chat/line', { up: false });
    await enterText('hint_enter_message', 'thank you');
    await tap('send');
    await screen.findByText('thank you');
    const sentVariables = (await server.requests('Chat.send')).map(({ variables }) => variables);
    expect(sentVariables).toMatchObject([{ content: 'thank you' }]);
  },
);

test.each(lostTexts)(
  'resends a lost "%s" even if the same user sends another message from another device',
  async (lostText) => {
    await renderChat();
    openConversation('owner');
    for (const text of ['good morning', lostText]) {
      await enterText('hint_enter_message', text);
      await tap('send');
      await screen.findByText('good morning');
    }
    await writeMessage('newOwner', 'owner', 'ok');
    await screen.findByText('ok');
    await server.chat('/chat/line', { up: false });
    await screen.findByText(lostText);
  },
);

test.each([
  ['retries it', () => tap('retry')],
  ['sends it unchanged from the input', () => tap('edit').then(() => tap('send'))],
])('does not send a message twice if the server received it and the user %s', async (_, sendAgain) => {
  await renderChat();
  openConversation('owner');
  await enterText('hint_enter_message', 'good morning');
  await tap('send');
  await screen.findByText('good morning');
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', error: 'Out of order', once: true });
  await enterText('hint_enter_message', 'hello');
  await tap('send');
  await screen.findByText(notSent('hello'));
  await writeMessage('newOwner', 'owner', 'hello');
  await sendAgain();
  await screen.findByText('hello');
  expect(screen.queryByText(notSent('hello'))).toBeNull();
  expect(await server.requests('Chat.send')).toHaveLength(1);
});

test('does not list a text as unsent if the server received the text but the response was lost', async () => {
  await renderChat();
  openConversation('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', isLost: true, once: true });
  await enterText('hint_enter_message', 'alpha');
  await tap('send');
  await screen.findByText('alpha');
  expect(screen.queryByText(notSent('alpha'))).toBeNull();
});

test('lists pending messages as unsent when their user signs in again', async () => {
  await renderChat();
  openConversation('member');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  const release = await server.hold('Chat.send', { error: 'Out of order' });
  for (const text of ['one', 'two']) {
    await enterText('hint_enter_message', text);
    await tap('send');
  }
  await waitFor(async () => expect(await server.requests('Chat.send')).toHaveLength(1));
  const user = appStore.getState().auth.user as User;
  act(() => appStore.dispatch(resetAuthState()));
  await release();
  const token = server.world.signIn(getUserId('newOwner'));
  act(() => appStore.dispatch(login({ token, user })));
  openConversation('member');
  for (const text of ['one', 'two']) await screen.findByText(notSent(text));
});

test('does not send the texts of one user as the next user', async () => {
  await renderChat();
  openConversation('invited');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  for (const text of lostTexts) {
    mockLost.add(text);
    await enterText('hint_enter_message', text);
    await tap('send');
  }
  await waitFor(() => expect(mockLost.size).toBe(0));
  const release = await server.hold('Chat.send');
  await server.chat('/chat/line', { up: false });
  await waitFor(async () => expect(await server.requests('Chat.send')).toHaveLength(1));
  act(() => appStore.dispatch(resetAuthState()));
  const token = server.world.signIn(getUserId('seeker'));
  act(() => appStore.dispatch(login({ token, user: server.person('seeker') as unknown as User })));
  await release();
  expect(await server.requests('Chat.send')).toHaveLength(1);
});

test('keeps an unsent text in its conversation, and lets the user edit the text', async () => {
  await renderChat();
  openConversation('owner');
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', error: 'Out of order', once: true });
  await enterText('hint_enter_message', 'when?');
  await tap('send');
  await screen.findByText(notSent('when?'));
  openConversation('manager');
  expect(screen.queryByText(notSent('when?'))).toBeNull();
  openConversation('owner');
  await enterText('hint_enter_message', 'today?');
  await tap('edit');
  await screen.findByDisplayValue('when? today?');
  await tap('send');
  await screen.findByText('when? today?');
  expect(screen.queryByText(notSent('when?'))).toBeNull();
});

test('sends an unsent message with its listing, and removes an unsent message that arrives late', async () => {
  await renderChat();
  openConversation('seeker', { id: 88 });
  await server.chat('/chat/line', { up: false });
  const error = 'Out of order';
  await server.fail({ match: 'Chat.send', error, once: true });
  await tap('send');
  await screen.findByLabelText(strings('retry'));
  await server.fail({ match: 'Chat.send', error, once: true });
  await enterText('hint_enter_message', 'hello?');
  await tap('send');
  await screen.findByText(notSent('hello?'));

  await server.chat('/chat/line', { up: true });
  openConversation('manager');
  openConversation('seeker');
  await waitFor(() => expect(screen.getAllByLabelText(strings('retry'))).toHaveLength(2));
  fireEvent.press(screen.getAllByLabelText(strings('retry'))[0] as ReactTestInstance);
  await screen.findByText(/^#88$/);
  expect((await fetchMsgList({}))?.list?.[0]).toMatchObject({ p_id: getUserId('seeker'), listing_id: 88 });
  await writeMessage('newOwner', 'seeker', 'hello?');
  await screen.findByText('hello?');
  expect(getUnsentTexts()).toEqual([]);
});

test('clears the input if the unsent text that the user moved there has arrived', async () => {
  await renderChat();
  openConversation('owner');
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', error: 'Out of order', once: true });
  await enterText('hint_enter_message', 'are you there?');
  await tap('send');
  await tap('edit');
  await screen.findByDisplayValue('are you there?');
  await writeMessage('newOwner', 'owner', 'are you there?');
  sendAppToBackground();
  returnToApp();
  await screen.findByText('are you there?');
  expect(screen.queryByDisplayValue('are you there?')).toBeNull();
});

test('keeps an unsent picture in its conversation, and sends the picture on retry', async () => {
  const openSupport = () => act(() => appStore.dispatch(openChat({ user: { user_id: 165 } })));
  await renderChat();
  openSupport();
  act(() => appStore.dispatch(setUploadedImage('file:///home.jpg')));
  await server.fail({ match: 'getUploadObjectSignedUrl', status: 500, once: true });
  await tap('send');
  await screen.findByText(new RegExp(strings('message_not_sent')));
  openConversation('owner');
  expect(screen.queryByText(new RegExp(strings('message_not_sent')))).toBeNull();
  openSupport();
  await tap('retry');
  expect(await screen.findByLabelText(strings('image'))).toBeTruthy();
});

test('lists only one of two identical texts as unsent when the other one has arrived', async () => {
  await renderChat();
  openConversation('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  const error = 'Out of order';
  const rejectFirst = await server.hold('Chat.send', { error });
  const rejectSecond = await server.hold('Chat.send', { error });
  for (const text of ['hello?', 'hello?']) {
    await enterText('hint_enter_message', text);
    await tap('send');
  }
  // Not awaited: this response triggers the second request, which is held too.
  rejectFirst();
  await screen.findByText(notSent('hello?'));
  await waitFor(async () => expect(await server.requests('Chat.send')).toHaveLength(2));
  await writeMessage('newOwner', 'owner', 'hello?');
  openConversation('owner');
  await screen.findByText('hello?');
  // The server's message may be the one that is still being sent.
  expect(screen.getByText(notSent('hello?'))).toBeTruthy();
  await rejectSecond();
  expect(screen.getAllByText(notSent('hello?'))).toHaveLength(1);
  await tap('retry');
  await waitFor(() => expect(getReceivedTexts()).toEqual(['hello?', 'hello?']));
});

test('sends the first message only once if the phone’s clock is ahead', async () => {
  await renderChat();
  openConversation('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', error: 'Out of order', once: true });
  await enterText('hint_enter_message', 'good evening');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_000);
  fireEvent.press(screen.getByLabelText(strings('send')));
  clock.mockRestore();
  await screen.findByText(notSent('good evening'));
  await writeMessage('newOwner', 'owner', 'good evening');
  await tap('retry');
  await screen.findByText('good evening');
  expect(await server.requests('Chat.send')).toHaveLength(1);
});

test('hides the toast about a new message when the conversation is opened', async () => {
  await writeMessage('owner', 'newOwner', 'hello');
  await renderChat();
  toast({ type: 'info', body: 'A new message' });
  await screen.findByText('A new message');
  openConversation('owner');
  await screen.findByText('hello');
  await waitFor(() => expect(screen.queryByText('A new message')).not.toBeOnTheScreen());
});

test('shows the duration of a recording, and uploads only recordings that the user sends', async () => {
  await renderChat();
  openConversation('owner');
  await tap('record_voice');
  await screen.findByText('00:00');
  await waitFor(() => expect(recorders).toHaveLength(1));
  Object.assign(recorders[0] ?? {}, { durationMillis: 65_400 });
  await screen.findByText('01:05');
  expect(screenTasks.size).toBe(1);
  await tap('cancel');
  await tap('record_voice');
  await screen.findByText('00:00');
  openConversation('manager');
  await screen.findByLabelText(strings('record_voice'));
  await waitFor(() => expect(recorders.map(({ isRecording }) => isRecording)).toEqual([false, false]));
  expect(screenTasks.size).toBe(0);
  await tap('record_voice');
  await waitFor(() => expect(recorders).toHaveLength(3));
  Object.assign(recorders[2] ?? {}, { hasSound: false });
  await tap('send');
  await screen.findByLabelText(strings('record_voice'));
  expect(await server.requests('User.getUploadObjectSignedUrl')).toEqual([]);

  await tap('record_voice');
  await tap('send');
  await screen.findByLabelText(strings('play'));
  expect([...server.world.files]).toEqual([
    [expect.stringMatching(/^chats\/.*\.mp4$/), expect.objectContaining({ type: 'video/mp4' })],
  ]);
});

test('lets the user resend a voice note that was being sent when the session ended', async () => {
  await renderChat();
  openConversation('manager');
  const release = await server.hold('getUploadObjectSignedUrl');
  await tap('record_voice');
  await tap('send');
  await waitFor(async () => expect(await server.requests('User.getUploadObjectSignedUrl')).toHaveLength(1));
  const user = appStore.getState().auth.user as User;
  act(() => appStore.dispatch(resetAuthState()));
  const token = server.world.signIn(getUserId('newOwner'));
  act(() => appStore.dispatch(login({ token, user })));
  await tap('retry');
  await screen.findByLabelText(strings('play'));
  await release();
});

test('shows the messages of the open conversation after the user signs in again', async () => {
  await writeMessage('owner', 'newOwner', 'from the owner');
  await renderChat();
  const user = appStore.getState().auth.user as User;
  const report = jest.spyOn(console, 'error').mockImplementation();
  await server.expireSessions();
  openConversation('owner');
  await screen.findByLabelText(strings('hint_password'));
  // The server also rejected the socket's session.
  await waitFor(() => expect(report).toHaveBeenCalledWith({ message: 'This is no valid login' }));
  const token = server.world.signIn(getUserId('newOwner'));
  act(() => appStore.dispatch(login({ token, user })));
  await screen.findByText('from the owner');
  report.mockRestore();
});

test('loads the messages after the next sign-in even if the socket is disconnected', async () => {
  await writeMessage('owner', 'newOwner', 'from the owner');
  await renderChat();
  const user = appStore.getState().auth.user as User;
  await server.chat('/chat/line', { up: false });
  await server.expireSessions();
  openConversation('owner');
  await screen.findByLabelText(strings('hint_password'));
  const token = server.world.signIn(getUserId('newOwner'));
  act(() => appStore.dispatch(login({ token, user: { ...user } })));
  await screen.findByText('from the owner');
});

test('lists messages that arrived while the app was in the background', async () => {
  await renderWithProviders(<ChatListScreen />, { as: 'newOwner', route: 'ChatListScreen' });
  sendAppToBackground();
  await writeMessage('owner', 'newOwner', 'is it still free?');
  returnToApp();
  await screen.findByText(/is it still free/);
});

test('stops a voice note when another conversation is opened', async () => {
  const note = { content: 'Voice message', payload: 'sample.mp4' };
  await server.chat('/chat/write', { from: getUserId('owner'), to: getUserId('newOwner'), ...note });
  await renderChat();
  openConversation('owner');
  await tap('play');
  const playing = () => soundPlayers.filter(({ isPlaying }) => isPlaying);
  expect(playing()).toHaveLength(1);
  openConversation('manager');
  await waitFor(() => expect(playing()).toEqual([]));
});

test('blocks only the user of the open conversation', async () => {
  await renderChat();
  openConversation('owner');
  await tap('options');
  await tap('block_user');
  await tap('ok');
  await waitFor(async () => expect(await server.requests('User.blocked')).toHaveLength(2));
  await tap('options');
  await screen.findByRole('button', { name: strings('unblock_user') });
  openConversation('manager');
  await tap('options');
  await screen.findByRole('button', { name: strings('block_user') });
});

test('opens the screens that a message’s hashtags and buttons refer to, with their params', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await server.chat('/chat/write', {
    from: getUserId('owner'),
    to: getUserId('newOwner'),
    content: '#wallet #district_rating #5 #unknown',
    attachment: { type: 'DISTRICT_RATING', district_id: 7, district_name: 'النرجس' },
    buttons: [{ name: 'project', link: '#استعراض-المشروع?project_id=5' }],
  });
  const { opened } = await renderChat();
  openConversation('owner');
  for (const name of ['#district_rating', '#5', '#unknown', 'project']) {
    fireEvent.press(await screen.findByText(name));
  }
  expect(opened).toEqual([
    { name: 'DistrictRatingScreen', params: { districtId: 7, districtName: 'النرجس' } },
    { name: 'ListingScreen', params: { listingId: 5 } },
  ]);
  expect(openURL).toHaveBeenCalledWith('tarviksa://open_hash/استعراض-المشروع?project_id=5');
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Linking } from 'react-native';
import { appStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { login, openChat, resetAuthState, setUploadedImage } from '@/app/state';
import { strings } from '@/app/texts';
import { returnToApp, sendAppToBackground } from '@/testing/clock';
import { recorders, sounds } from '@/testing/device/players';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { type Account, server } from '@/testing/server';
import { toast } from '@/ui-kit';
import { ChatListScreen } from './ChatListScreen';
import { ChatScreen } from './ChatScreen';

type Conversations = typeof import('@/local-server/chat/conversations');

const mockOrigin = () => server.url;
jest.mock('socket.io-client', () => ({
  io: (_: string, options: object) => jest.requireActual('socket.io-client').io(mockOrigin(), options),
}));
// What another server makes of a text that it is given.
const mockChanges: Record<string, object> = {
  'is it free?': { img: '', payload: '' },
  'call 0500000004': { content: 'call 05********' },
  '0500000004': { content: '05XXXXXXXX' },
};
const lostTexts = ['hello?!', '0500000005'];
const mockLost = new Set(lostTexts);
jest.mock('@/local-server/chat/conversations', () => {
  const conversations = jest.requireActual<Conversations>('@/local-server/chat/conversations');
  const write = (...[world, from, to, written, listingId]: Parameters<Conversations['write']>) => {
    const content = written.content ?? '';
    if (mockLost.delete(content)) return undefined;
    return conversations.write(world, from, to, { ...written, ...mockChanges[content] }, listingId);
  };
  return { ...conversations, write };
});
jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
jest.mock('@/app/core/upload/images', () => ({ compressImage: async () => new ArrayBuffer(1) }));

const idOf = (account: Account) => server.person(account).user_id;
const open = (account: Account, listing?: { id: number }) =>
  act(() => appStore.dispatch(openChat({ user: { user_id: idOf(account), name: account }, listing })));
const says = (from: Account, to: Account, content: string) =>
  server.chat('/chat/write', { from: idOf(from), to: idOf(to), content });
const asked = async () =>
  (await server.requests('Chat.threads')).map(({ variables }) => (variables as { msg_id: string }).msg_id);

const drawChat = () => draw(<ChatScreen />, { as: 'newOwner', route: 'ChatScreen' });

beforeEach(() => server.reset());

test('a page that comes late stays out of the next conversation', async () => {
  await says('owner', 'newOwner', 'from the owner');
  await says('manager', 'newOwner', 'from the manager');
  await drawChat();
  const answerFirst = await server.hold('Chat.threads');
  open('owner');
  await waitFor(async () => expect(await asked()).toHaveLength(1));
  open('manager');
  await screen.findByText('from the manager');
  await answerFirst();
  expect(screen.queryByText('from the owner')).toBeNull();
});

test('the order of the two users in a conversation is found once', async () => {
  await says('newOwner', 'owner', 'hello');
  await drawChat();
  open('owner');
  await screen.findByText('hello');
  const [own, other] = [idOf('newOwner'), idOf('owner')];
  expect(await asked()).toEqual([`${other}-${own}`, `${own}-${other}`]);
  expect(appStore.getState().chat.msgId).toBe(`${own}-${other}`);
});

test('messages come and go by themselves, and what the line refuses stands in the field again', async () => {
  await drawChat();
  open('owner', { id: 88 });
  expect(await screen.findByDisplayValue(strings('chat_initial_message', { id: '#88' }))).toBeTruthy();
  await tap('send');
  await waitFor(() => expect(screen.getAllByText(/#88/)).not.toHaveLength(0));
  await says('owner', 'newOwner', 'yes, it is free');
  await screen.findByText('yes, it is free');
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('owner: yes, it is free');

  await server.chat('/chat/line', { up: false });
  const error = 'Out of order';
  const refuse = await server.hold('Chat.send', { error });
  await server.fail({ match: 'Chat.send', error });
  for (const words of ['when?', 'hello?', 'hello?']) {
    await enter('hint_enter_message', words);
    await tap('send');
  }
  await enter('hint_enter_message', 'today');
  await refuse();
  expect(await screen.findByDisplayValue('when? hello? hello? today')).toBeTruthy();
});

test('texts arrive in the order in which they were typed, however slow the first one is', async () => {
  await drawChat();
  open('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  const takeFirst = await server.hold('Chat.send');
  const texts = ['one', 'two', 'three'];
  for (const words of texts) {
    await enter('hint_enter_message', words);
    await tap('send');
  }
  await takeFirst();
  for (const words of texts) await screen.findByText(words);
  const latestFirst = appStore.getState().chat.sections.flatMap(({ data }) => data);
  expect(latestFirst.map(({ content }) => content).reverse()).toEqual(texts);
});

test.each([
  ['with an empty picture', 'is it free?', 'is it free?'],
  ['with a hidden number', 'call 0500000004', 'call 05********'],
  ['as a hidden number', '0500000004', '05XXXXXXXX'],
])('a message that comes back %s is not sent again when the line breaks', async (_, written, shown) => {
  await drawChat();
  open('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await enter('hint_enter_message', written);
  await tap('send');
  await screen.findByText(shown);
  await server.chat('/chat/line', { up: false });
  await enter('hint_enter_message', 'thank you');
  await tap('send');
  await screen.findByText('thank you');
  const sent = (await server.requests('Chat.send')).map(({ variables }) => variables);
  expect(sent).toMatchObject([{ content: 'thank you' }]);
});

test.each(lostTexts)(
  'what the same user writes on another device is no answer to a lost "%s"',
  async (lost) => {
    await drawChat();
    open('owner');
    for (const words of ['good morning', lost]) {
      await enter('hint_enter_message', words);
      await tap('send');
      await screen.findByText('good morning');
    }
    await says('newOwner', 'owner', 'ok');
    await screen.findByText('ok');
    await server.chat('/chat/line', { up: false });
    await screen.findByText(lost);
  },
);

test('a message whose answer was lost is not sent twice', async () => {
  await drawChat();
  open('owner');
  await enter('hint_enter_message', 'good morning');
  await tap('send');
  await screen.findByText('good morning');
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', error: 'Out of order', once: true });
  await enter('hint_enter_message', 'hello');
  await tap('send');
  await waitFor(() => expect(appStore.getState().chat.text).toBe('hello '));
  await says('newOwner', 'owner', 'hello');
  await tap('send');
  await screen.findByText('hello');
  expect(await server.requests('Chat.send')).toHaveLength(1);
});

test('a text whose answer was cut off stays out of the field if it has arrived', async () => {
  await drawChat();
  open('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', isLost: true, once: true });
  await enter('hint_enter_message', 'alpha');
  await tap('send');
  await screen.findByText('alpha');
  expect(appStore.getState().chat.text).toBe('');
});

test('what arrived after all is not sent again with what is written after it', async () => {
  await drawChat();
  open('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', error: 'Out of order', once: true });
  await enter('hint_enter_message', 'alpha');
  await tap('send');
  await screen.findByDisplayValue('alpha ');
  await says('newOwner', 'owner', 'alpha');
  await enter('hint_enter_message', 'alpha beta');
  await tap('send');
  await screen.findByText('beta');
  expect(screen.getAllByText('alpha')).toHaveLength(1);
  const sent = (await server.requests('Chat.send')).map(({ variables }) => variables);
  expect(sent).toMatchObject([{ content: 'alpha' }, { content: 'beta' }]);
});

test('messages under way when the login ends wait for their user', async () => {
  await drawChat();
  open('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  const answer = await server.hold('Chat.send', { error: 'Out of order' });
  for (const words of ['one', 'two']) {
    await enter('hint_enter_message', words);
    await tap('send');
  }
  await waitFor(async () => expect(await server.requests('Chat.send')).toHaveLength(1));
  const user = appStore.getState().auth.user as User;
  act(() => appStore.dispatch(resetAuthState()));
  await answer();
  const token = server.world.signIn(idOf('newOwner'));
  act(() => appStore.dispatch(login({ token, user })));
  open('owner');
  expect(await screen.findByDisplayValue('one two ')).toBeTruthy();
});

test('a text that could not be sent waits in its conversation, as it was left', async () => {
  await drawChat();
  open('owner');
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', error: 'Out of order', once: true });
  await enter('hint_enter_message', 'when?');
  await tap('send');
  await screen.findByDisplayValue('when? ');
  await enter('hint_enter_message', 'when? today?');
  open('manager');
  await screen.findByDisplayValue('');
  open('owner');
  await screen.findByDisplayValue('when? today?');
  await tap('send');
  await screen.findByText('when? today?');
  open('owner');
  await screen.findByDisplayValue('');
});

test('a picture that could not be sent waits, too, and can be sent again', async () => {
  const openSupport = () => act(() => appStore.dispatch(openChat({ user: { user_id: 165 } })));
  await drawChat();
  openSupport();
  act(() => appStore.dispatch(setUploadedImage('file:///home.jpg')));
  await server.fail({ match: 'getUploadObjectSignedUrl', status: 500, once: true });
  await tap('send');
  await screen.findByText(new RegExp(strings('message_not_sent')));
  open('owner');
  expect(screen.queryByText(new RegExp(strings('message_not_sent')))).toBeNull();
  openSupport();
  await tap('retry');
  expect(await screen.findByLabelText(strings('image'))).toBeTruthy();
});

test('of two equal texts the one that failed is no other than the one that arrived', async () => {
  await drawChat();
  open('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  const error = 'Out of order';
  const refuseFirst = await server.hold('Chat.send', { error });
  const loseSecond = await server.hold('Chat.send', { error });
  for (const words of ['hello?', 'hello?']) {
    await enter('hint_enter_message', words);
    await tap('send');
  }
  // Not awaited: the second one goes out upon it, and is held.
  refuseFirst();
  await screen.findByDisplayValue('hello? ');
  await waitFor(async () => expect(await server.requests('Chat.send')).toHaveLength(2));
  await says('newOwner', 'owner', 'hello?');
  open('owner');
  await screen.findByText('hello?');
  await loseSecond();
  await screen.findByDisplayValue('hello? hello? ');
  open('owner');
  await screen.findByDisplayValue('hello? ');
  await tap('send');
  await waitFor(() => expect(screen.getAllByText('hello?').length).toBe(2));
});

test('on a phone whose clock is ahead the first message is sent once', async () => {
  await drawChat();
  open('owner');
  await waitFor(() => expect(appStore.getState().chat.offset).toBeNull());
  await server.chat('/chat/line', { up: false });
  await server.fail({ match: 'Chat.send', error: 'Out of order', once: true });
  await enter('hint_enter_message', 'good evening');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_000);
  fireEvent.press(screen.getByLabelText(strings('send')));
  clock.mockRestore();
  await waitFor(() => expect(appStore.getState().chat.text).toBe('good evening '));
  await says('newOwner', 'owner', 'good evening');
  await tap('send');
  await screen.findByText('good evening');
  expect(await server.requests('Chat.send')).toHaveLength(1);
});

test('the notice of a message does not lie over the message', async () => {
  await says('owner', 'newOwner', 'hello');
  await drawChat();
  toast({ type: 'info', body: 'A new message' });
  await screen.findByText('A new message');
  open('owner');
  await screen.findByText('hello');
  await waitFor(() => expect(screen.queryByText('A new message')).not.toBeOnTheScreen());
});

test('a recording shows its length; only one that is sent reaches the store', async () => {
  await drawChat();
  open('owner');
  await tap('record_voice');
  await screen.findByText('00:00');
  await waitFor(() => expect(recorders).toHaveLength(1));
  Object.assign(recorders[0] ?? {}, { durationMillis: 65_400 });
  await screen.findByText('01:05');
  await tap('cancel');
  await tap('record_voice');
  await screen.findByText('00:00');
  open('manager');
  await screen.findByLabelText(strings('record_voice'));
  await waitFor(() => expect(recorders.map(({ isRecording }) => isRecording)).toEqual([false, false]));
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

test('a voice note under way when the login ends can be sent again', async () => {
  await drawChat();
  open('manager');
  const answer = await server.hold('getUploadObjectSignedUrl');
  await tap('record_voice');
  await tap('send');
  await waitFor(async () => expect(await server.requests('User.getUploadObjectSignedUrl')).toHaveLength(1));
  const user = appStore.getState().auth.user as User;
  act(() => appStore.dispatch(resetAuthState()));
  const token = server.world.signIn(idOf('newOwner'));
  act(() => appStore.dispatch(login({ token, user })));
  await tap('retry');
  await screen.findByLabelText(strings('play'));
  await answer();
});

test('who signs in again on the page of a conversation finds its messages there', async () => {
  await says('owner', 'newOwner', 'from the owner');
  await drawChat();
  const user = appStore.getState().auth.user as User;
  const report = jest.spyOn(console, 'error').mockImplementation();
  await server.expireLogins();
  open('owner');
  await screen.findByLabelText(strings('hint_password'));
  // The line was refused as well.
  await waitFor(() => expect(report).toHaveBeenCalledWith({ message: 'This is no valid login' }));
  const token = server.world.signIn(idOf('newOwner'));
  act(() => appStore.dispatch(login({ token, user })));
  await screen.findByText('from the owner');
  report.mockRestore();
});

test('what was written while the app was aside stands in the list', async () => {
  await draw(<ChatListScreen />, { as: 'newOwner', route: 'ChatListScreen' });
  sendAppToBackground();
  await says('owner', 'newOwner', 'is it still free?');
  returnToApp();
  await screen.findByText('is it still free?');
});

test('a voice note falls silent when its conversation is left', async () => {
  const note = { content: 'Voice message', payload: 'sample.mp4' };
  await server.chat('/chat/write', { from: idOf('owner'), to: idOf('newOwner'), ...note });
  await drawChat();
  open('owner');
  await tap('play');
  const playing = () => sounds.filter(({ isPlaying }) => isPlaying);
  expect(playing()).toHaveLength(1);
  open('manager');
  await waitFor(() => expect(playing()).toEqual([]));
});

test('a block concerns one person alone', async () => {
  await drawChat();
  open('owner');
  await tap('options');
  await tap('block_user');
  await tap('ok');
  await waitFor(async () => expect(await server.requests('User.blocked')).toHaveLength(2));
  await tap('options');
  await screen.findByRole('button', { name: strings('unblock_user') });
  open('manager');
  await tap('options');
  await screen.findByRole('button', { name: strings('block_user') });
});

test('what a message names opens with what it is about', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await server.chat('/chat/write', {
    from: idOf('owner'),
    to: idOf('newOwner'),
    content: '#wallet #district_rating #5 #unknown',
    attachment: { type: 'DISTRICT_RATING', district_id: 7, district_name: 'النرجس' },
    buttons: [{ name: 'project', link: '#استعراض-المشروع?project_id=5' }],
  });
  const { opened } = await drawChat();
  open('owner');
  for (const name of ['#district_rating', '#5', '#unknown', 'project']) {
    fireEvent.press(await screen.findByText(name));
  }
  expect(opened).toEqual([
    { name: 'DistrictRatingScreen', params: { districtId: 7, districtName: 'النرجس' } },
    { name: 'ListingScreen', params: { listingId: 5 } },
  ]);
  expect(openURL).toHaveBeenCalledWith('tarviksa://open_hash/استعراض-المشروع?project_id=5');
});

import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { findSearches, type UserSearch } from '@/app/api/requests';
import { navigationRef } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { setUserSearches } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { type Account, server } from '@/testing/server';
import { UserSearchDetailsScreen } from './UserSearchDetailsScreen';

beforeEach(() => server.reset());

const idOf = (request?: UserSearch) => request?.user_search_id ?? 0;
const orders = async (name: string) =>
  (await server.requests(`UsersSearches.${name}`)).map(({ variables }) => variables);

async function open(as: Account) {
  const place = { as, route: 'UserSearchDetailsScreen', params: { userSearchId: 8001 } } as const;
  const { opened } = await draw(<UserSearchDetailsScreen />, place);
  const answers = await Promise.all(
    [8001, 8002].map((user_search_id) => findSearches({ filter: { user_search_id } })),
  );
  const userSearches = answers.flatMap((answer) => answer?.searches ?? []);
  act(() => {
    appStore.dispatch(setUserSearches({ userSearches }));
  });
  return { opened, userSearches };
}

test('the agreement is approved for the request that it belongs to, also after a step', async () => {
  const { opened, userSearches } = await open('broker');
  await tap('make_offer');
  await tap('next');
  await screen.findByText(String(idOf(userSearches[1])));
  await tap('agree');
  await waitFor(() => expect(opened).toEqual([{ name: 'ChatScreen' }]));
  expect(await orders('approveAgreement')).toEqual([{ user_search_id: idOf(userSearches[0]) }]);
  expect(appStore.getState().chat.user?.user_id).toBeGreaterThan(0);
});

test('an agreement that is approved late takes nobody away from another page', async () => {
  const { opened } = await open('broker');
  const answer = await server.hold('approveAgreement');
  await tap('make_offer');
  await tap('agree');
  const routes = [{ name: 'MapScreen' }];
  const elsewhere = jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes } as never);
  await answer();
  const news = await screen.findByText(new RegExp(strings('conversation')));
  expect(appStore.getState().chat.user).toBeUndefined();
  elsewhere.mockRestore();
  fireEvent.press(news);
  expect(opened).toEqual([{ name: 'ChatScreen' }]);
});

test.each<[Account, string, string]>([
  ['newOwner', 'an identity', 'IAMLoginScreen'],
  ['owner', 'a subscription', 'MarketerPackagesScreen'],
])('the %s is led to %s before an offer', async (as, _, route) => {
  const { opened } = await open(as);
  await tap('make_offer');
  if (as === 'owner') await tap('subscribe');
  expect(opened.map(({ name }) => name)).toEqual([route]);
  expect(await orders('getAgreement')).toEqual([]);
});

test('an agreement without a text is told as a failure', async () => {
  await open('broker');
  const body = JSON.stringify({ data: { UsersSearches: { getAgreement: null } } });
  await server.fail({ match: 'getAgreement', body });
  await tap('make_offer');
  await screen.findByText(strings('error_something_wrong'));
});

test('what a broker ignores stays on the page and is not found again', async () => {
  const { userSearches } = await open('broker');
  await tap('ignore');
  await screen.findByRole('button', { name: strings('ignore') });
  screen.getByText(String(idOf(userSearches[0])));
  const found = (await findSearches({}))?.searches?.map(idOf);
  expect(found).not.toContain(idOf(userSearches[0]));
  expect(found).toContain(idOf(userSearches[1]));
});

test.each(['gone', 'unnamed'])('a request that is %s leads back to the map', async (fate) => {
  const params = { userSearchId: fate === 'unnamed' ? undefined : 5 };
  const { opened } = await draw(<UserSearchDetailsScreen />, { route: 'UserSearchDetailsScreen', params });
  await screen.findByText(strings('user_search_not_found'));
  await waitFor(() => expect(opened.at(-1)?.name).toBe('MapScreen'));
});

test('a request whose look-up failed can be looked up again', async () => {
  await server.fail({ match: 'findSearches', status: 500, once: true });
  const place = { route: 'UserSearchDetailsScreen', params: { userSearchId: 8001 } } as const;
  await draw(<UserSearchDetailsScreen />, place);
  await tap('retry');
  await screen.findByText('8001');
});

test('without a connection the page says so, and goes on with it', async () => {
  onlineManager.setOnline(false);
  const place = { route: 'UserSearchDetailsScreen', params: { userSearchId: 8001 } } as const;
  await draw(<UserSearchDetailsScreen />, place);
  await screen.findByText(strings('error_no_internet_connection'));
  act(() => onlineManager.setOnline(true));
  await screen.findByText('8001');
});

import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { findSearches, type UserSearch } from '@/app/api/requests';
import { navigationRef } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { setUserSearches } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { type Account, server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { UserSearchDetailsScreen } from './UserSearchDetailsScreen';

beforeEach(() => server.reset());

const idOf = (request?: UserSearch) => request?.user_search_id ?? 0;
const getSentVariables = async (name: string) =>
  (await server.requests(`UsersSearches.${name}`)).map(({ variables }) => variables);

async function openScreen(as: Account) {
  const screenOptions = { as, route: 'UserSearchDetailsScreen', params: { userSearchId: 8001 } } as const;
  const { opened } = await renderWithProviders(<UserSearchDetailsScreen />, screenOptions);
  const responses = await Promise.all(
    [8001, 8002].map((user_search_id) => findSearches({ filter: { user_search_id } })),
  );
  const userSearches = responses.flatMap((response) => response?.searches ?? []);
  act(() => {
    appStore.dispatch(setUserSearches({ userSearches }));
  });
  return { opened, userSearches };
}

test('approves the agreement for its own request, even after the user has gone to the next request', async () => {
  const { opened, userSearches } = await openScreen('broker');
  await tap('make_offer');
  await tap('next');
  await screen.findByText(String(idOf(userSearches[1])));
  await tap('agree');
  await waitFor(() => expect(opened).toEqual([{ name: 'ChatScreen' }]));
  expect(await getSentVariables('approveAgreement')).toEqual([{ user_search_id: idOf(userSearches[0]) }]);
  expect(appStore.getState().chat.user?.user_id).toBeGreaterThan(0);
});

test('does not open the chat when the user has left before the agreement is approved', async () => {
  const { opened } = await openScreen('broker');
  const releaseResponse = await server.hold('approveAgreement');
  await tap('make_offer');
  await tap('agree');
  const routes = [{ name: 'MapScreen' }];
  const rootStateSpy = jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes } as never);
  await releaseResponse();
  const message = await screen.findByText(new RegExp(strings('conversation')));
  expect(appStore.getState().chat.user).toBeUndefined();
  rootStateSpy.mockRestore();
  fireEvent.press(message);
  expect(opened).toEqual([{ name: 'ChatScreen' }]);
});

test.each<[Account, string, string]>([
  ['newOwner', 'an identity check', 'IAMLoginScreen'],
  ['owner', 'a subscription', 'MarketerPackagesScreen'],
])('asks the %s for %s before an offer', async (as, _, route) => {
  const { opened } = await openScreen(as);
  await tap('make_offer');
  if (as === 'owner') await tap('subscribe');
  expect(opened.map(({ name }) => name)).toEqual([route]);
  expect(await getSentVariables('getAgreement')).toEqual([]);
});

test('shows an error for an agreement without a text', async () => {
  await openScreen('broker');
  const body = JSON.stringify({ data: { UsersSearches: { getAgreement: null } } });
  await server.fail({ match: 'getAgreement', body });
  await tap('make_offer');
  await screen.findByText(strings('error_something_wrong'));
});

test('keeps an ignored request on the screen, but leaves the request out of later searches', async () => {
  const { userSearches } = await openScreen('broker');
  await tap('ignore');
  await screen.findByRole('button', { name: strings('ignore') });
  screen.getByText(String(idOf(userSearches[0])));
  const foundIds = (await findSearches({}))?.searches?.map(idOf);
  expect(foundIds).not.toContain(idOf(userSearches[0]));
  expect(foundIds).toContain(idOf(userSearches[1]));
});

test.each(['gone', 'unnamed'])('returns to the map when the request is %s', async (fate) => {
  const params = { userSearchId: fate === 'unnamed' ? undefined : 5 };
  const { opened } = await renderWithProviders(<UserSearchDetailsScreen />, {
    route: 'UserSearchDetailsScreen',
    params,
  });
  await screen.findByText(strings('user_search_not_found'));
  await waitFor(() => expect(opened.at(-1)?.name).toBe('MapScreen'));
});

test('loads a request again after an error', async () => {
  await server.fail({ match: 'findSearches', status: 500, once: true });
  const screenOptions = { route: 'UserSearchDetailsScreen', params: { userSearchId: 8001 } } as const;
  await renderWithProviders(<UserSearchDetailsScreen />, screenOptions);
  await tap('retry');
  await screen.findByText('8001');
});

test('shows an error when offline, and loads the request once the connection is back', async () => {
  onlineManager.setOnline(false);
  const screenOptions = { route: 'UserSearchDetailsScreen', params: { userSearchId: 8001 } } as const;
  await renderWithProviders(<UserSearchDetailsScreen />, screenOptions);
  await screen.findByText(strings('error_no_internet_connection'));
  act(() => onlineManager.setOnline(true));
  await screen.findByText('8001');
});

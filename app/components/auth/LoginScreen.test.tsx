import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { fetchUser, setLogin } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { navigationRef, type RouteName } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { setExpiredUserAndNotify } from '@/app/core/session';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import { type AppStore, appStore, setAppStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { authReducer } from '@/app/state';
import { strings } from '@/app/texts';
import { credentials } from '@/platform/credentials';
import { checkAuth, LoginScreen } from '.';
import { savedUsersKey } from './localUsers';

jest.mock('@/app/api/users', () => ({
  ...jest.requireActual('@/app/api/users'),
  setLogin: jest.fn(),
  fetchUser: jest.fn(async () => null),
}));
jest.mock('@/platform/credentials', () => ({
  credentials: { save: jest.fn(), read: jest.fn(), remove: jest.fn() },
}));

const user = { user_id: 7, phone: 500000001, name: 'Sara', img: null } as User;
const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const Plain = () => <Text>page</Text>;
const Member = () => <Text>members</Text>;
const OwnReturn = checkAuth(Member, 'MyOrdersScreen');
const NoReturn = checkAuth(Member);

interface Entry {
  name: RouteName;
  params?: object;
}
const stack = () =>
  (navigationRef.getRootState()?.routes ?? []).map(({ name, params }) => ({ name, params }));

function open(routes: Entry[]) {
  const store = configureStore({ reducer: { auth: authReducer } }) as unknown as AppStore;
  setAppStore(store);
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef} initialState={{ index: routes.length - 1, routes }}>
          <Stack.Navigator>
            <Stack.Screen name="MapScreen" component={Plain} />
            <Stack.Screen name="ListingScreen" component={Plain} />
            <Stack.Screen name="ProjectScreen" component={Plain} />
            <Stack.Screen name="MyOrdersScreen" component={OwnReturn} />
            <Stack.Screen name="ChatScreen" component={NoReturn} />
            <Stack.Screen name="LoginScreen" component={LoginScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </QueryClientProvider>,
  );
}

async function signIn() {
  fireEvent.changeText(screen.getByLabelText(strings('hint_phone')), '+966 50 000 0001');
  fireEvent.changeText(screen.getByLabelText(strings('hint_password')), 'secret 1 ');
  fireEvent.press(screen.getByRole('button', { name: strings('login') }));
  await waitFor(() => expect(setLogin).toHaveBeenCalled());
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
}

beforeEach(async () => {
  queryClient.clear();
  appConfig.tokens.auth.current = null;
  await setInStorage(savedUsersKey, []);
  jest
    .mocked(setLogin)
    .mockReset()
    .mockResolvedValue({ token: 'a token', user: { ...user, enable_video: null } });
  jest.mocked(credentials.save).mockReset();
});

afterAll(() => queryClient.clear());

const map: Entry = { name: 'MapScreen' };
const listing: Entry = { name: 'ListingScreen', params: { listingId: 5 } };
const recommended: Entry = { name: 'ListingScreen', params: { listingId: 5, referralCode: 'R5' } };
const listings = [{ id: 5 }, { id: 6 }];
const project = { id: 3 };

test.each<[string, Entry[], Entry[]]>([
  [
    'instead of a screen that returns to itself',
    [map, { name: 'MyOrdersScreen' }],
    [map, { name: 'MyOrdersScreen' }],
  ],
  ['instead of a screen without `returnTo`', [map, { name: 'ChatScreen' }], [map]],
  [
    'instead of a screen that was opened with params',
    [map, { name: 'MyOrdersScreen', params: { page: 1 } }],
    [map],
  ],
  [
    'on top of a listing',
    [map, listing, { name: 'LoginScreen', params: { returnToListing: { id: 5 }, returnTo: 'ChatScreen' } }],
    [map, listing],
  ],
  [
    'on top of a listing with a referral code',
    [map, recommended, { name: 'LoginScreen', params: { returnToListing: { id: 5 } } }],
    [map, recommended],
  ],
  [
    'another listing, without the referral code of the first listing',
    [map, recommended, { name: 'LoginScreen', params: { returnToListing: { id: 6 } } }],
    [map, { name: 'ListingScreen', params: { listingId: 6 } }],
  ],
  [
    'another listing of the same list',
    [
      map,
      { name: 'ListingScreen', params: { listing: listings[0], listings } },
      { name: 'LoginScreen', params: { returnToListing: { id: 6 } } },
    ],
    [map, { name: 'ListingScreen', params: { listingId: 6, listing: listings[1], listings } }],
  ],
  [
    'on top of a listing, for a project',
    [map, listing, { name: 'LoginScreen', params: { returnToProject: project } }],
    [map, listing, { name: 'ProjectScreen', params: { project } }],
  ],
  [
    'on top of a listing, for a modal',
    [map, listing, { name: 'LoginScreen', params: { returnToModal: 'plan' } }],
    [map],
  ],
])('the right screen opens after sign-in: %s', async (_, before, after) => {
  open(before);
  await signIn();
  expect(screen.queryByLabelText(strings('hint_phone'))).toBeNull();
  await waitFor(() => expect(stack().at(-1)).toEqual({ params: undefined, ...after.at(-1) }));
  // Going back never shows the sign-in screen again.
  while (after.length > 1) {
    act(() => navigationRef.goBack());
    after = after.slice(0, -1);
    await waitFor(() => expect(stack()).toEqual(after.map(({ name, params }) => ({ name, params }))));
  }
  expect(appStore.getState().auth.user).toMatchObject(user);
  expect(setLogin).toHaveBeenCalledWith({ phone: '966500000001', password: 'secret 1 ' });
});

test('a user whose session has expired returns to the screen below the sign-in screen', async () => {
  setExpiredUserAndNotify(user.user_id);
  open([map, listing, { name: 'LoginScreen' }]);
  await signIn();
  await waitFor(() => expect(stack()).toMatchObject([map, listing]));
});

test('the device stores the signed-in user at the end of the list of saved users', async () => {
  const other = { name: 'Omar', phone: 500000002, img: 'omar.jpg' };
  open([map, { name: 'LoginScreen' }]);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Simulates another screen that changes the list after the sign-in screen has read it.
  await setInStorage(savedUsersKey, [{ name: 'S.', phone: 500000001, img: null }, other]);
  await signIn();
  const { name, phone, img } = user;
  await waitFor(async () =>
    expect(await getFromStorage(savedUsersKey)).toEqual([other, { name, phone, img }]),
  );
  expect(credentials.save).toHaveBeenCalledWith('500000001', 'secret 1 ');
});

test('sign-in fails if the device cannot store the password securely', async () => {
  jest.mocked(credentials.save).mockRejectedValue(new Error('locked'));
  open([map, { name: 'LoginScreen' }]);
  await signIn();
  expect(appStore.getState().auth.user).toBeNull();
  expect(stack().at(-1)?.name).toBe('LoginScreen');
});

test('signing in also fetches the fields that the sign-in response lacks', async () => {
  jest.mocked(fetchUser).mockResolvedValue({ ...user, can_sov: true });
  open([map, { name: 'LoginScreen' }]);
  await signIn();
  await waitFor(() => expect(appStore.getState().auth.user).toMatchObject({ can_sov: true }));
});

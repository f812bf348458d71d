import { configureStore } from '@reduxjs/toolkit';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { queryClient, removeUserQueries } from '@/app/core/queryClient';
import { type AppStore, appStore, setAppStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { authReducer, listingReducer, loggedOut, login, resetAuthState, useSignedInQuery } from '.';

const store = configureStore({ reducer: { auth: authReducer, listing: listingReducer } });
setAppStore(store as unknown as AppStore);
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <Provider store={store}>{children}</Provider>
  </QueryClientProvider>
);
const signIn = (user_id: number) =>
  act(() => appStore.dispatch(login({ token: `token ${user_id}`, user: { user_id } as User })));

afterAll(() => queryClient.clear());

test('fetches data separately for each user, removes it after sign-out, and fetches nothing for guests', async () => {
  const cards = jest.fn(async () => `cards of ${appStore.getState().auth.user?.user_id}`);
  const { result } = renderHook(() => useSignedInQuery({ queryKey: ['cards'], queryFn: cards }), { wrapper });
  expect(cards).not.toHaveBeenCalled();

  signIn(1);
  await waitFor(() => expect(result.current.data).toBe('cards of 1'));
  signIn(2);
  expect(result.current.data).toBeUndefined();
  await waitFor(() => expect(result.current.data).toBe('cards of 2'));

  act(() => appStore.dispatch(loggedOut()));
  expect(result.current.data).toBeUndefined();
  expect(cards).toHaveBeenCalledTimes(2);
  removeUserQueries(1);
  const cachedData = queryClient.getQueriesData({ queryKey: ['cards'] }).map(([, data]) => data);
  expect(cachedData.filter(Boolean)).toEqual(['cards of 2']);
});

test('a mutation that never settles after the session has expired is sent again after the next sign-in', async () => {
  signIn(3);
  const createForm = jest.fn(async () => 'form').mockReturnValueOnce(new Promise(() => undefined));
  const { result } = renderHook(() => useSignedInQuery({ queryKey: ['form'], queryFn: createForm }), {
    wrapper,
  });
  act(() => appStore.dispatch(resetAuthState()));
  signIn(3);
  await waitFor(() => expect(result.current.data).toBe('form'));
  expect(createForm).toHaveBeenCalledTimes(2);
});

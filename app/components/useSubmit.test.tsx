import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deleteSearch } from '@/app/api/requests';
import { follow, followed, getPublicInfo } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { queryClient } from '@/app/core/queryClient';
import { notifySessionChange, SessionChangedError } from '@/app/core/session';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { useSubmit } from './useSubmit';

jest.mock('@/app/core/idle', () => ({ runWhenIdle: jest.fn() }));
jest.mock('@/ui-kit', () => ({ toast: jest.fn(), hideErrorToast: jest.fn() }));

let respond: (body: object, status?: number) => void;
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'info').mockImplementation();
  appConfig.tokens.auth.current = 'a login';
  globalThis.fetch = jest.fn(
    () =>
      new Promise<Response>((resolve) => {
        respond = (body, status = 200) => resolve(new Response(JSON.stringify(body), { status }));
      }),
  );
});
afterEach(() => queryClient.clear());

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('only one mutation runs per key, even after the screen was reopened', async () => {
  const openPage = (key: Parameters<typeof useSubmit>[0]) =>
    renderHook(() => useSubmit(key, () => follow(7)), { wrapper });
  const page = openPage('follow');
  act(() => {
    page.result.current.submit();
    page.result.current.submit();
  });
  await waitFor(() => expect(page.result.current.isSending).toBe(true));
  page.unmount();
  const { result } = openPage('follow');
  expect(result.current).toMatchObject({ isPending: true, isSending: false });
  act(() => result.current.submit());
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(1));

  const respondToFirst = respond;
  const other = openPage(['follow', 8]);
  act(() => other.result.current.submit());
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
  await act(async () => respondToFirst({ data: { User: { follow: true } } }));
  await waitFor(() => expect(result.current.isPending).toBe(false));
});

test.each([
  ['a rejected mutation', { deleteSearch: false }],
  ['an empty response', null],
])('%s shows one error, and the submit function does not continue', async (_, User) => {
  const onContinue = jest.fn();
  const { result } = renderHook(() => useSubmit('deleteSearch', () => deleteSearch(7).then(onContinue)), {
    wrapper,
  });
  act(() => result.current.submit());
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  await act(async () => respond({ data: { User } }));
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  expect(toast).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'error', body: strings('error_something_wrong') }),
  );
  expect(onContinue).not.toHaveBeenCalled();
});

test.each([
  ['a response', { data: { User: { follow: true } } }, 200],
  ['a server error', { errors: [{ message: 'Broken' }] }, 500],
  ['a rejected token', { AuthError: true }, 401],
])('%s for a previous user is ignored, and the pending state ends', async (_, body, status) => {
  const onContinue = jest.fn();
  const run = () => follow(7).catch(onContinue).then(onContinue);
  const { result } = renderHook(() => useSubmit('follow', run), { wrapper });
  act(() => result.current.submit());
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  act(notifySessionChange);
  await waitFor(() => expect(result.current.isPending).toBe(false));
  await act(async () => respond(body, status));
  await act(() => new Promise(setImmediate));
  expect(onContinue).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
  await act(async () => result.current.submit());
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('a session change keeps public requests, and rejects requests of the previous user without a message', async () => {
  const publicRequest = getPublicInfo({ user_id: 7 });
  const respondToPublicRequest = respond;
  const userRequest = followed(7);
  notifySessionChange();
  respond({ data: { User: { followed: true } } });
  await expect(userRequest).rejects.toThrow(SessionChangedError);
  respondToPublicRequest({ data: { User: { get: { user_id: 7 } } } });
  await expect(publicRequest).resolves.toEqual({ user_id: 7 });
  expect(toast).not.toHaveBeenCalled();
});

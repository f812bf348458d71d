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

jest.mock('@/app/core/idle', () => ({ whenIdle: jest.fn() }));
jest.mock('@/ui-kit', () => ({ toast: jest.fn(), hideErrorToast: jest.fn() }));

let answer: (body: object, status?: number) => void;
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'info').mockImplementation();
  appConfig.tokens.auth.current = 'a login';
  globalThis.fetch = jest.fn(
    () =>
      new Promise<Response>((resolve) => {
        answer = (body, status = 200) => resolve(new Response(JSON.stringify(body), { status }));
      }),
  );
});
afterEach(() => queryClient.clear());

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('a key has one order at a time, also from a page opened anew', async () => {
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

  const take = answer;
  const other = openPage(['follow', 8]);
  act(() => other.result.current.submit());
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
  await act(async () => take({ data: { User: { follow: true } } }));
  await waitFor(() => expect(result.current.isPending).toBe(false));
});

test.each([
  ['a refusal', { deleteSearch: false }],
  ['an empty answer', null],
])('%s is told once, and nothing follows', async (_, User) => {
  const follows = jest.fn();
  const { result } = renderHook(() => useSubmit('deleteSearch', () => deleteSearch(7).then(follows)), {
    wrapper,
  });
  act(() => result.current.submit());
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  await act(async () => answer({ data: { User } }));
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  expect(toast).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'error', body: strings('error_something_wrong') }),
  );
  expect(follows).not.toHaveBeenCalled();
});

test.each([
  ['an answer', { data: { User: { follow: true } } }, 200],
  ['a failure', { errors: [{ message: 'Broken' }] }, 500],
  ['a refused login', { AuthError: true }, 401],
])('nothing follows %s that comes for a former user, and nobody stays busy', async (_, body, status) => {
  const follows = jest.fn();
  const run = () => follow(7).catch(follows).then(follows);
  const { result } = renderHook(() => useSubmit('follow', run), { wrapper });
  act(() => result.current.submit());
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  act(notifySessionChange);
  await waitFor(() => expect(result.current.isPending).toBe(false));
  await act(async () => answer(body, status));
  await act(() => new Promise(setImmediate));
  expect(follows).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
  await act(async () => result.current.submit());
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('a sign-in costs no public record, and a former user’s question fails in silence', async () => {
  const record = getPublicInfo({ user_id: 7 });
  const answerRecord = answer;
  const question = followed(7);
  notifySessionChange();
  answer({ data: { User: { followed: true } } });
  await expect(question).rejects.toThrow(SessionChangedError);
  answerRecord({ data: { User: { get: { user_id: 7 } } } });
  await expect(record).resolves.toEqual({ user_id: 7 });
  expect(toast).not.toHaveBeenCalled();
});

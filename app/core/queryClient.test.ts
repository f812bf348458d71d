import { QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { crashReporting } from '@/platform/crashReporting';
import { RequestError } from './request/types';

test('refetches queries with refetchOnWindowFocus when the app returns to the foreground', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { queryClient } = require('./queryClient') as typeof import('./queryClient');
  const report = listen.mock.calls.find(([event]) => event === 'change')?.[1];
  queryClient.mount();
  const queryFn = jest.fn(async () => 1);
  const unsubscribes = [{ queryKey: ['price'], refetchOnWindowFocus: true }, { queryKey: ['others'] }].map(
    (query) => new QueryObserver(queryClient, { ...query, queryFn }).subscribe(() => undefined),
  );
  expect(queryFn).toHaveBeenCalledTimes(2);
  await queryFn.mock.results[1]?.value;

  report?.('background');
  report?.('active');
  await waitFor(() => expect(queryFn).toHaveBeenCalledTimes(3));
  for (const unsubscribe of unsubscribes) unsubscribe();
  queryClient.unmount();
  queryClient.clear();
});

test('reports unexpected errors, but not errors that the user has already seen', async () => {
  const report = jest.spyOn(crashReporting, 'captureException').mockImplementation();
  const { queryClient } = require('./queryClient') as typeof import('./queryClient');
  const unexpectedError = new TypeError('The user has no phone');
  for (const error of [unexpectedError, new RequestError('The line is broken'), 'denied']) {
    const queryFn = () => Promise.reject(error);
    await expect(queryClient.fetchQuery({ queryKey: ['broken'], queryFn })).rejects.toBe(error);
  }
  expect(report.mock.calls.map(([error]) => error)).toEqual([unexpectedError]);
});

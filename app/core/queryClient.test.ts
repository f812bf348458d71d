import { QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

test('a query that wants to is asked again when the app comes back to the front', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { queryClient } = require('./queryClient') as typeof import('./queryClient');
  const report = listen.mock.calls.find(([event]) => event === 'change')?.[1];
  queryClient.mount();
  const queryFn = jest.fn(async () => 1);
  const ends = [{ queryKey: ['price'], refetchOnWindowFocus: true }, { queryKey: ['others'] }].map((query) =>
    new QueryObserver(queryClient, { ...query, queryFn }).subscribe(() => undefined),
  );
  expect(queryFn).toHaveBeenCalledTimes(2);
  await queryFn.mock.results[1]?.value;

  report?.('background');
  report?.('active');
  await waitFor(() => expect(queryFn).toHaveBeenCalledTimes(3));
  for (const end of ends) end();
  queryClient.unmount();
  queryClient.clear();
});

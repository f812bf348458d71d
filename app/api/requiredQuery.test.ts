import { queryClient } from '@/app/core/queryClient';
import { refetchRequired, requiredQuery } from './requiredQuery';

afterAll(() => queryClient.clear());

test('what did not load is asked for until it is there, and its failure is shown once', async () => {
  const load = jest.fn<Promise<string[] | null>, [showErrors: boolean]>();
  load.mockRejectedValueOnce(new Error('down')).mockResolvedValueOnce([]).mockResolvedValue(['villa']);
  const query = requiredQuery('kinds', load);
  await queryClient.prefetchQuery(query);
  await refetchRequired();
  expect(queryClient.getQueryData(query.queryKey)).toBeUndefined();
  await refetchRequired();
  await refetchRequired();
  expect(queryClient.getQueryData(query.queryKey)).toEqual(['villa']);
  expect(load.mock.calls).toEqual([[true], [false], [false]]);
});

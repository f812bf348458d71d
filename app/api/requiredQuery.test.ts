import { queryClient } from '@/app/core/queryClient';
import { createRequiredQuery, refetchFailedRequiredQueries } from './requiredQuery';

afterAll(() => queryClient.clear());

test('refetches required data until it is loaded, and shows only the first error', async () => {
  const load = jest.fn<Promise<string[] | null>, [showErrors: boolean]>();
  load.mockRejectedValueOnce(new Error('down')).mockResolvedValueOnce([]).mockResolvedValue(['villa']);
  const query = createRequiredQuery('kinds', load);
  await queryClient.prefetchQuery(query);
  await refetchFailedRequiredQueries();
  expect(queryClient.getQueryData(query.queryKey)).toBeUndefined();
  await refetchFailedRequiredQueries();
  await refetchFailedRequiredQueries();
  expect(queryClient.getQueryData(query.queryKey)).toEqual(['villa']);
  expect(load.mock.calls).toEqual([[true], [false], [false]]);
});

import { queryClient } from '@/app/core/queryClient';
import { askForMissing, needed } from './needed';

afterAll(() => queryClient.clear());

test('what did not load is asked for until it is there, and its failure is shown once', async () => {
  const load = jest.fn<Promise<string[] | null>, [showErrors: boolean]>();
  load.mockRejectedValueOnce(new Error('down')).mockResolvedValueOnce([]).mockResolvedValue(['villa']);
  const query = needed('kinds', load);
  await queryClient.prefetchQuery(query);
  await askForMissing();
  expect(queryClient.getQueryData(query.queryKey)).toBeUndefined();
  await askForMissing();
  await askForMissing();
  expect(queryClient.getQueryData(query.queryKey)).toEqual(['villa']);
  expect(load.mock.calls).toEqual([[true], [false], [false]]);
});

import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { updateList } from '@/app/api/listing';
import { queryClient } from '@/app/core/queryClient';
import { RefusedError } from '@/app/core/request';
import type { ShownListing } from '@/app/domain';
import { getListingComments, type ListingComment } from './operations';
import { useListingComments } from './useListingComments';

jest.mock('@/app/api/listing', () => ({ updateList: jest.fn() }));
jest.mock('./operations', () => ({ getListingComments: jest.fn(), addComment: jest.fn() }));

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const comments = ['a', 'b', 'c', 'd', 'e'].map((comment_id) => ({ comment_id }) as ListingComment);

async function open() {
  const listing = { id: 1, comments_enabled: null } as ShownListing;
  const { result } = renderHook(() => useListingComments(listing), { wrapper });
  await waitFor(() => expect(result.current.comments).toHaveLength(5));
  return result;
}

beforeEach(() => {
  queryClient.clear();
  jest.mocked(getListingComments).mockImplementation(async ({ last_comment_id }) => ({
    comments: last_comment_id ? [] : comments,
    total: 5,
  }));
});
afterAll(() => queryClient.clear());

test('a full page leads to the next one, an empty one ends the list', async () => {
  const questions = await open();
  expect(questions.current.hasNextPage).toBe(true);
  await act(() => questions.current.fetchNextPage());
  expect(getListingComments).toHaveBeenLastCalledWith({ listing_id: 1, page_size: 5, last_comment_id: 'e' });
  await waitFor(() => expect(questions.current.hasNextPage).toBe(false));
});

test.each([
  ['refused', () => Promise.reject(new RefusedError('No')), true, 5],
  ['taken', () => ({ id: 1, comments_enabled: false }), false, 0],
] as const)('switching off, %s by the server', async (_, answer, isOn, count) => {
  let reply = (_: unknown) => {};
  jest.mocked(updateList).mockReturnValue(new Promise((resolve) => (reply = resolve)) as never);
  const questions = await open();
  act(() => questions.current.toggleListingComments(false));
  await waitFor(() => expect(questions.current.commentsEnabled).toBe(false));
  await act(async () => reply(answer()));
  await waitFor(() => expect(questions.current.isToggling).toBe(false));
  expect(questions.current.commentsEnabled).toBe(isOn);
  expect(questions.current.comments).toHaveLength(count);
});

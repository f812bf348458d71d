import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { updateList } from '@/app/api/listing';
import { queryClient } from '@/app/core/queryClient';
import { MutationFailedError } from '@/app/core/request';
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

test('loads the next page after a full page, and stops after an empty page', async () => {
  const questions = await open();
  expect(questions.current.hasNextPage).toBe(true);
  await act(() => questions.current.fetchNextPage());
  expect(getListingComments).toHaveBeenLastCalledWith({ listing_id: 1, page_size: 5, last_comment_id: 'e' });
  await waitFor(() => expect(questions.current.hasNextPage).toBe(false));
});

test.each([
  ['rejected', () => Promise.reject(new MutationFailedError('No')), true, 5],
  ['accepted', () => ({ id: 1, comments_enabled: false }), false, 0],
] as const)(
  'shows the correct switch after the server has %s turning questions off',
  async (_, getResponse, isOn, count) => {
    let reply = (_: unknown) => {};
    jest.mocked(updateList).mockReturnValue(new Promise((resolve) => (reply = resolve)) as never);
    const questions = await open();
    act(() => questions.current.toggleListingComments(false));
    await waitFor(() => expect(questions.current.commentsEnabled).toBe(false));
    await act(async () => reply(getResponse()));
    await waitFor(() => expect(questions.current.isToggling).toBe(false));
    expect(questions.current.commentsEnabled).toBe(isOn);
    expect(questions.current.comments).toHaveLength(count);
  },
);

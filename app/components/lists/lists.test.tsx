import { configureStore } from '@reduxjs/toolkit';
import { focusManager, QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '@/app/core/queryClient';
import { setExpiredUserAndNotify } from '@/app/core/session';
import { type AppStore, appStore, setAppStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { authReducer, listingReducer, login } from '@/app/state';
import { TarvikText } from '@/ui-kit';
import { PagedList, usePagedList } from '.';

interface Page {
  items?: { id: number }[] | null;
  total?: number;
  cursor?: string;
}

const store = configureStore({ reducer: { auth: authReducer, listing: listingReducer } });
setAppStore(store as unknown as AppStore);
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <Provider store={store}>{children}</Provider>
  </QueryClientProvider>
);
const items = (...ids: number[]) => ids.map((id) => ({ id }));

beforeEach(() => queryClient.clear());
afterAll(() => queryClient.clear());

interface LoadedCounts {
  rows: number;
  pages: number;
}
const byTotal = ({ total = 0 }: Page, { rows }: LoadedCounts) => (rows < total ? rows : undefined);
const byPage = ({ items: last }: Page, { pages }: LoadedCounts) =>
  last?.length === 2 ? pages + 1 : undefined;
const byCursor = ({ cursor }: Page) => cursor;

type Cursor = number | string;

interface ItemsOptions {
  fetchPage(cursor?: Cursor): Promise<Page | undefined>;
  nextCursor?: (last: Page, loaded: LoadedCounts) => Cursor | undefined;
  order?: string;
  refetchOnWindowFocus?: boolean;
}

const useItems = ({ order, nextCursor = byTotal, ...options }: ItemsOptions) =>
  usePagedList({
    queryKey: ['items', order],
    notLoaded: 'clients_not_loaded',
    listKey: 'items',
    idKey: 'id',
    nextCursor,
    ...options,
  });

test.each<[string, ItemsOptions['nextCursor'], Page[], number[], unknown[]]>([
  [
    'offset, and a repeated row is shown once',
    byTotal,
    [
      { items: items(1, 2), total: 4 },
      { items: items(2, 3), total: 4 },
      { items: items(4), total: 4 },
    ],
    [1, 2, 3, 4],
    [undefined, 2, 3],
  ],
  [
    'page number, until a page is shorter',
    byPage,
    [{ items: items(1, 2) }, { items: items(3) }],
    [1, 2, 3],
    [undefined, 2],
  ],
  ['cursor', byCursor, [{ items: items(1), cursor: 'a' }, { items: items(2) }], [1, 2], [undefined, 'a']],
  [
    'offset, until a page adds no new rows',
    byTotal,
    [
      { items: items(1, 2), total: 3 },
      { items: items(2), total: 3 },
    ],
    [1, 2],
    [undefined, 2],
  ],
])('pages are loaded by %s', async (_, nextCursor, pages, ids, cursors) => {
  const remainingPages = [...pages];
  const fetchPage = jest.fn(async (_cursor?: Cursor) => remainingPages.shift());
  const { result } = renderHook(() => useItems({ fetchPage, nextCursor }), { wrapper });
  for (let turn = 1; turn < 5; turn++) {
    const loaded = Math.min(turn, pages.length);
    await waitFor(() => expect(result.current.pages).toHaveLength(loaded));
    act(() => {
      result.current.loadMore();
      result.current.loadMore();
    });
  }
  expect(result.current.rows.map(({ id }) => id)).toEqual(ids);
  expect(fetchPage.mock.calls.map(([cursor]) => cursor)).toEqual(cursors);
});

test('a failed page is loaded again at the end of the list, but the first page only by a retry', async () => {
  const fetchPage = jest.fn<Promise<Page>, [number?]>().mockRejectedValue(new Error('down'));
  const { result } = renderHook(() => useItems({ fetchPage }), { wrapper });
  await waitFor(() => expect(result.current.request.isError).toBe(true));
  act(() => result.current.loadMore());
  expect(fetchPage).toHaveBeenCalledTimes(1);

  fetchPage.mockResolvedValueOnce({ items: items(1), total: 2 });
  act(() => result.current.request.retry());
  await waitFor(() => expect(result.current.rows).toHaveLength(1));
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.request.isError).toBe(true));
  fetchPage.mockResolvedValueOnce({ items: items(2), total: 2 });
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.rows).toHaveLength(2));
  expect(fetchPage.mock.calls.map(([cursor]) => cursor)).toEqual([undefined, undefined, 1, 1]);
});

interface ItemsProps {
  fetchPage: (from?: number) => Promise<Page | null>;
  filter?: string;
}

function Items({ fetchPage, filter }: ItemsProps) {
  const list = usePagedList({
    queryKey: ['items', filter],
    notLoaded: 'clients_not_loaded',
    fetchPage,
    listKey: 'items',
    idKey: 'id',
    nextCursor: byTotal,
  });
  return (
    <PagedList
      list={list}
      renderRow={({ id }) => <TarvikText>{`row ${id}`}</TarvikText>}
      empty={<TarvikText>none</TarvikText>}
    />
  );
}

test.each([
  ['page', null],
  ['list', { items: null, total: 0 }],
])(
  'a response without a %s counts as empty, and rows of the previous filter disappear',
  async (_, response) => {
    const fetchPage = jest.fn<Promise<Page | null>, [number?]>();
    fetchPage.mockResolvedValueOnce({ items: items(1), total: 1 }).mockResolvedValueOnce(response);
    const { rerender } = render(<Items fetchPage={fetchPage} filter="a" />, { wrapper });
    await screen.findByText('row 1');
    rerender(<Items fetchPage={fetchPage} filter="b" />);
    expect(screen.queryByText('row 1')).not.toBeOnTheScreen();
    await screen.findByText('none');
  },
);

test('a row has another key in another order, because Android keeps the same row in view', async () => {
  const { result, rerender } = renderHook(
    (order: string) => useItems({ order, fetchPage: async () => ({ items: items(1) }) }),
    { wrapper, initialProps: 'newest' },
  );
  const getKey = () => result.current.getRowKey({ id: 1 }, 0);
  const previousKey = getKey();
  rerender('oldest');
  expect(getKey()).not.toBe(previousKey);
});

test('rows of one user are never shown to the next user', async () => {
  const fetchPage = jest.fn<Promise<Page>, [number?]>().mockResolvedValueOnce({ items: items(1) });
  fetchPage.mockReturnValue(new Promise(() => {}));
  appStore.dispatch(login({ token: 'a', user: { user_id: 7 } as User }));
  render(<Items fetchPage={fetchPage} />, { wrapper });
  await screen.findByText('row 1');
  act(() => {
    appStore.dispatch(login({ token: 'b', user: { user_id: 8 } as User }));
  });
  await waitFor(() => expect(screen.queryByText('row 1')).not.toBeOnTheScreen());
  expect(screen.getByLabelText('Loading')).toBeTruthy();
});

test('the next page is loaded after the next sign-in if the session had expired', async () => {
  const fetchPage = jest.fn<Promise<Page>, [number?]>().mockRejectedValue(new Error('expired'));
  fetchPage.mockResolvedValueOnce({ items: items(1), total: 2 });
  const signIn = () => appStore.dispatch(login({ token: 'c', user: { user_id: 9 } as User }));
  signIn();
  const { result } = renderHook(() => useItems({ fetchPage, refetchOnWindowFocus: true }), { wrapper });
  await waitFor(() => expect(result.current.rows).toHaveLength(1));
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.request.isError).toBe(true));
  setExpiredUserAndNotify(9);
  // The user looks up the password in another app.
  await act(async () => {
    for (const isFocused of [false, true]) focusManager.setFocused(isFocused);
  });
  fetchPage.mockResolvedValueOnce({ items: items(2), total: 2 });
  act(signIn);
  await waitFor(() => expect(result.current.rows).toEqual(items(1, 2)));
});

test.each([
  ['a list with `refetchOnWindowFocus` is', true, 2],
  ['a list without `refetchOnWindowFocus` is not', undefined, 1],
])('%s loaded again when the user returns to the app', async (_, refetchOnWindowFocus, times) => {
  const fetchPage = jest.fn(async (): Promise<Page> => ({ items: items(1) }));
  const { result } = renderHook(() => useItems({ fetchPage, refetchOnWindowFocus }), { wrapper });
  await waitFor(() => expect(result.current.rows).toHaveLength(1));
  await act(async () => {
    for (const isFocused of [false, true]) focusManager.setFocused(isFocused);
  });
  expect(fetchPage).toHaveBeenCalledTimes(times);
});

import { configureStore } from '@reduxjs/toolkit';
import { focusManager, QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '@/app/core/queryClient';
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

interface Held {
  rows: number;
  pages: number;
}
const byTotal = ({ total = 0 }: Page, { rows }: Held) => (rows < total ? rows : undefined);
const byPage = ({ items: last }: Page, { pages }: Held) => (last?.length === 2 ? pages + 1 : undefined);
const byCursor = ({ cursor }: Page) => cursor;

test.each<[string, (last: Page, held: Held) => number | string | undefined, Page[], number[], unknown[]]>([
  [
    'offset, past a repeated row',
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
    'page number, to a short page',
    byPage,
    [{ items: items(1, 2) }, { items: items(3) }],
    [1, 2, 3],
    [undefined, 2],
  ],
  ['cursor', byCursor, [{ items: items(1), cursor: 'a' }, { items: items(2) }], [1, 2], [undefined, 'a']],
  [
    'offset, to a page that adds nothing',
    byTotal,
    [
      { items: items(1, 2), total: 3 },
      { items: items(2), total: 3 },
    ],
    [1, 2],
    [undefined, 2],
  ],
])('pages by %s', async (_, nextCursor, pages, ids, cursors) => {
  const left = [...pages];
  const fetchPage = jest.fn(async (_cursor?: number | string) => left.shift());
  const { result } = renderHook(
    () =>
      usePagedList({
        queryKey: ['items'],
        notLoaded: 'clients_not_loaded',
        fetchPage,
        listKey: 'items',
        idKey: 'id',
        nextCursor,
      }),
    { wrapper },
  );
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

test('a page that failed is asked for again at the end of the list, and the first one never by itself', async () => {
  const fetchPage = jest.fn<Promise<Page>, [number?]>().mockRejectedValue(new Error('down'));
  const { result } = renderHook(
    () =>
      usePagedList({
        queryKey: ['items'],
        notLoaded: 'clients_not_loaded',
        fetchPage,
        listKey: 'items',
        idKey: 'id',
        nextCursor: byTotal,
      }),
    { wrapper },
  );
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
])('an answer without a %s is an empty one, and shows no rows of another filter', async (_, answer) => {
  const fetchPage = jest.fn<Promise<Page | null>, [number?]>();
  fetchPage.mockResolvedValueOnce({ items: items(1), total: 1 }).mockResolvedValueOnce(answer);
  const { rerender } = render(<Items fetchPage={fetchPage} filter="a" />, { wrapper });
  await screen.findByText('row 1');
  rerender(<Items fetchPage={fetchPage} filter="b" />);
  expect(screen.queryByText('row 1')).not.toBeOnTheScreen();
  await screen.findByText('none');
});

test('the rows of one user are never shown to the next', async () => {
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

test.each([
  ['a list that wants to is', true, 2],
  ['no other list is', undefined, 1],
])('%s asked for anew on the way back to the app', async (_, refetchOnWindowFocus, times) => {
  const fetchPage = jest.fn(async (): Promise<Page> => ({ items: items(1) }));
  const { result } = renderHook(
    () =>
      usePagedList({
        queryKey: ['items'],
        notLoaded: 'clients_not_loaded',
        fetchPage,
        listKey: 'items',
        nextCursor: byTotal,
        refetchOnWindowFocus,
      }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.rows).toHaveLength(1));
  await act(async () => {
    for (const isFocused of [false, true]) focusManager.setFocused(isFocused);
  });
  expect(fetchPage).toHaveBeenCalledTimes(times);
});

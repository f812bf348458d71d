import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { updateCategory } from '@/app/state';
import { startClient } from '@/testing/client';
import { settle } from '@/testing/network';
import { server } from '@/testing/server';

const searches = async () =>
  (await server.requests('Search.find')).filter(({ operation }) => operation?.startsWith('searchListing'))
    .length;

test('when the line returns, a search that has failed is asked again, and no other', async () => {
  await startClient();
  await waitFor(() => expect(appStore.getState().listing.list.length).toBeGreaterThan(0));
  const loseLine = async () => {
    for (const isOnline of [false, true]) act(() => onlineManager.setOnline(isOnline));
    await settle();
  };
  const first = await searches();
  await loseLine();
  expect(await searches()).toBe(first);

  await server.fail({ match: 'Search.find', status: 502, once: true });
  act(() => appStore.dispatch(updateCategory({ category: 3 })));
  await waitFor(async () => expect(await searches()).toBe(first + 1));
  await settle();
  await loseLine();
  expect(await searches()).toBe(first + 2);
});

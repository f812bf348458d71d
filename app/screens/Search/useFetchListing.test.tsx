import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { updateCategory } from '@/app/state';
import { waitForResponses } from '@/testing/network';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';

const countSearches = async () =>
  (await server.requests('Search.find')).filter(({ operation }) => operation?.startsWith('searchListing'))
    .length;

test('repeats only a failed search when the connection returns', async () => {
  await renderApp();
  await waitFor(() => expect(appStore.getState().listing.list.length).toBeGreaterThan(0));
  const reconnect = async () => {
    for (const isOnline of [false, true]) act(() => onlineManager.setOnline(isOnline));
    await waitForResponses();
  };
  const initialCount = await countSearches();
  await reconnect();
  expect(await countSearches()).toBe(initialCount);

  await server.fail({ match: 'Search.find', status: 502, once: true });
  act(() => appStore.dispatch(updateCategory({ category: 3 })));
  await waitFor(async () => expect(await countSearches()).toBe(initialCount + 1));
  await waitForResponses();
  await reconnect();
  expect(await countSearches()).toBe(initialCount + 2);
});

import { act, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { startClient } from '@/testing/client';
import { navigate, tap } from '@/testing/fingers';

const shown = () => appStore.getState().listing.bookableProjects?.map(({ id }) => id) ?? [];

test('the list of projects holds the city, and each time after it the map has its own again', async () => {
  await startClient();
  await tap('for_sale', 'tab');
  await waitFor(() => expect(shown().length).toBeGreaterThan(0));
  const onMap = shown();

  for (let times = 0; times < 2; times += 1) {
    act(() => navigate('BookableProjectsScreen'));
    await waitFor(() => expect(shown().length).toBeGreaterThan(onMap.length));
    act(() => navigationRef.goBack());
    await waitFor(() => expect(shown()).toEqual(onMap));
  }
});

test('a link to the projects leads to them from among the homes for rent, too', async () => {
  await startClient();
  await tap('for_rent', 'tab');
  act(() => navigate('BookableProjectsScreen'));
  await waitFor(() => expect(shown().length).toBeGreaterThan(0));
});

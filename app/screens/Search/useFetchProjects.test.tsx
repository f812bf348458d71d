import { act, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { renderApp } from '@/testing/renderApp';
import { navigate, tap } from '@/testing/userActions';

const getShownIds = () => appStore.getState().listing.bookableProjects?.map(({ id }) => id) ?? [];

test('shows the projects of the city in the list, and those of the region again on the map', async () => {
  await renderApp();
  await tap('for_sale', 'tab');
  await waitFor(() => expect(getShownIds().length).toBeGreaterThan(0));
  const idsOnMap = getShownIds();

  for (let times = 0; times < 2; times += 1) {
    act(() => navigate('BookableProjectsScreen'));
    await waitFor(() => expect(getShownIds().length).toBeGreaterThan(idsOnMap.length));
    act(() => navigationRef.goBack());
    await waitFor(() => expect(getShownIds()).toEqual(idsOnMap));
  }
});

test('opens the projects from a link while the map shows homes for rent', async () => {
  await renderApp();
  await tap('for_rent', 'tab');
  act(() => navigate('BookableProjectsScreen'));
  await waitFor(() => expect(getShownIds().length).toBeGreaterThan(0));
});

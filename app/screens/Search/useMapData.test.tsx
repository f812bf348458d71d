import { act, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { updateCategory, updateFrom, updateRegion } from '@/app/state';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { useFetchAreaPriceStats } from './useMapData';

function Prices() {
  useFetchAreaPriceStats();
  return null;
}

const getRequestedCategories = async () => {
  const requests = await server.requests('TarvikPlus.plusStats');
  return requests.map(({ variables }) => (variables as { category: number }).category);
};
const getPrices = () => appStore.getState().listing.plusStats;
const region = { latitude: 24.69, longitude: 46.68, latitudeDelta: 0.05, longitudeDelta: 0.05 };

test('loads prices once for each category, and never shows the prices of another category', async () => {
  await renderWithProviders(<Prices />, { as: 'seeker' });
  act(() => {
    appStore.dispatch(updateRegion({ region }));
    appStore.dispatch(updateCategory({ category: 2 }));
  });
  await waitFor(() => expect(getPrices()?.values?.length).toBeGreaterThan(0));
  const landPrices = getPrices();

  act(() => appStore.dispatch(updateFrom({ from: 20 })));
  expect(getPrices()).toBe(landPrices);

  await server.fail({ match: 'TarvikPlus.plusStats', error: 'Not today', once: true });
  act(() => {
    appStore.dispatch(updateFrom({ from: 0 }));
    appStore.dispatch(updateCategory({ category: 3 }));
  });
  await waitFor(async () => expect(await getRequestedCategories()).toEqual([2, 3]));
  await waitFor(() => expect(getPrices()).toBeNull());
});

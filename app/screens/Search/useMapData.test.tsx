import { act, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { updateCategory, updateFrom, updateRegion } from '@/app/state';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { useFetchAreaPriceStats } from './useMapData';

function Prices() {
  useFetchAreaPriceStats();
  return null;
}

const asked = async () => {
  const requests = await server.requests('TarvikPlus.plusStats');
  return requests.map(({ variables }) => (variables as { category: number }).category);
};
const prices = () => appStore.getState().listing.plusStats;
const region = { latitude: 24.69, longitude: 46.68, latitudeDelta: 0.05, longitudeDelta: 0.05 };

test('prices are asked for each category, not for each page, and never stand for another', async () => {
  await draw(<Prices />, { as: 'seeker' });
  act(() => {
    appStore.dispatch(updateRegion({ region }));
    appStore.dispatch(updateCategory({ category: 2 }));
  });
  await waitFor(() => expect(prices()?.values?.length).toBeGreaterThan(0));
  const ofLand = prices();

  act(() => appStore.dispatch(updateFrom({ from: 20 })));
  expect(prices()).toBe(ofLand);

  await server.fail({ match: 'TarvikPlus.plusStats', error: 'Not today', once: true });
  act(() => {
    appStore.dispatch(updateFrom({ from: 0 }));
    appStore.dispatch(updateCategory({ category: 3 }));
  });
  await waitFor(async () => expect(await asked()).toEqual([2, 3]));
  await waitFor(() => expect(prices()).toBeNull());
});

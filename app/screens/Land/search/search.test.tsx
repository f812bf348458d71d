import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { defaultMapRegion } from '@/app/core/config';
import { appStore } from '@/app/core/store';
import { updateRegion } from '@/app/state';
import { strings } from '@/app/texts';
import type { LatLng } from '@/platform/map';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { LandSearchScreen } from './LandSearchScreen';
import { formatPoints } from './parcelShapes';

jest.mock('react-native-view-shot', () => ({
  captureRef: async () => {
    throw new Error('Out of memory');
  },
}));

const requestsFor = (operation: string) => server.requests(`GISServices.${operation}`);

async function open(params: { planNumber: string; parcelNumber?: string }) {
  await renderWithProviders(<LandSearchScreen />, { as: 'seeker', route: 'LandSearchScreen', params });
  act(() => appStore.dispatch(updateRegion({ region: defaultMapRegion })));
}

beforeEach(() => server.reset());

async function search(plan: string, parcel: string) {
  await enterText('plan_no', plan);
  await enterText('parcel_no', parcel);
  await tap('search');
}

test('returns the length and the middle of each side', () => {
  const polygon = [
    [46.7, 24.7],
    [46.701, 24.7],
    [46.701, 24.701],
  ];
  const sides = formatPoints({ polygon });
  expect(sides.map(({ value }) => value)).toEqual([101, 111]);
  expect(sides[1]?.coords.lat).toBeCloseTo(24.7005, 5);
  expect(sides[1]?.coords.lng).toBeCloseTo(46.701, 5);
});

test('shows an error if no parcel is found, then shows a parcel that is found', async () => {
  await open({ planNumber: '1006' });
  expect(screen.getByLabelText(strings('plan_no')).props.value).toBe('1006');
  expect(await requestsFor('find')).toHaveLength(0);

  await search('1006', '999');
  expect(await screen.findByText(strings('error_check_field_value'))).toBeTruthy();

  await search('1006', '12');
  expect(await screen.findByText('600.00  م²')).toBeTruthy();
  expect(screen.getByText('العليا')).toBeTruthy();
  expect(screen.queryByText(strings('error_check_field_value'))).toBeNull();
  await waitFor(async () => expect(await requestsFor('findNearestBlockFromPoint')).toHaveLength(1));
  const [blocks] = await requestsFor('findNearestBlockFromPoint');
  const center = blocks?.variables as LatLng;
  expect(appStore.getState().filter.region).toMatchObject({
    latitude: center.latitude - 0.0009,
    longitude: center.longitude,
    latitudeDelta: 0.003,
  });
});

test('shows an error if the screenshot fails, and lets the user share again', async () => {
  await open({ planNumber: '1006', parcelNumber: '12' });
  await tap('share');
  expect(await screen.findByText(strings('error_something_wrong'))).toBeTruthy();
  const share = screen.getByRole('button', { name: strings('share') });
  await waitFor(() => expect(share).toBeEnabled());
});

test('ignores a response that arrives after "Search Again"', async () => {
  const respondToFind = await server.hold('GISServices.find');
  await open({ planNumber: '1006', parcelNumber: '12' });
  expect(await screen.findByText(strings('no_enough_data_for_current_input'))).toBeTruthy();
  await waitFor(async () => expect(await requestsFor('find')).toHaveLength(1));
  fireEvent.press(screen.getByRole('button', { name: strings('search_again') }));
  await respondToFind();
  expect(appStore.getState().filter.region).toEqual(defaultMapRegion);
  expect(screen.getByRole('button', { name: strings('search') })).toBeTruthy();
});

test('locks the fields while a search is in progress', async () => {
  await open({ planNumber: '1006' });
  const respondToFind = await server.hold('GISServices.find');
  await search('1006', '12');
  await waitFor(async () => expect(await requestsFor('find')).toHaveLength(1));
  await enterText('parcel_no', '13');
  expect(screen.getByLabelText(strings('parcel_no'))).toHaveDisplayValue('12');
  await respondToFind();
});

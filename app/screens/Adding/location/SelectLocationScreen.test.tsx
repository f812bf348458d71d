import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchGeoCode, type GeoCode } from '@/app/api/geocode';
import { navigationRef } from '@/app/core/navigation';
import { getCurrentLocation } from '@/app/core/position';
import { getCurrentDraftAccessor } from '@/app/state';
import { strings } from '@/app/texts';
import { waitForResponses } from '@/testing/network';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { tap } from '@/testing/userActions';
import '@/testing/server';
import { SelectLocationScreen } from './SelectLocationScreen';

jest.mock('@/app/api/geocode', () => ({ fetchGeoCode: jest.fn() }));
jest.mock('@/app/core/position', () => ({ getCurrentLocation: jest.fn() }));

const region = { latitude: 24.4, longitude: 46.6, latitudeDelta: 0.008, longitudeDelta: 0.008 };

test.each([
  ['opens the next screen when the place is known', false, ['EntryFirstScreen']],
  ['opens no screen if the user left before the place was known', true, []],
])('%s', async (_, leaves, pages) => {
  let respond = () => {};
  jest.mocked(fetchGeoCode).mockReturnValue(
    new Promise((resolve) => {
      respond = () => resolve({ geoCode: { city: 'الرياض' } as GeoCode, stcCoverage: null });
    }),
  );
  const { opened } = await renderWithProviders(<SelectLocationScreen />, {
    route: 'SelectLocationScreen',
    params: { region },
  });
  await tap('next');
  await waitFor(() => expect(screen.getByRole('button', { name: strings('next') })).toBeDisabled());
  if (leaves) navigationRef.reset({ index: 0, routes: [{ name: 'SelectLocationScreen' }] });
  respond();
  await waitForResponses();
  expect(opened.map(({ name }) => name)).toEqual(pages);
  expect(getCurrentDraftAccessor('request').read().location).toEqual(
    leaves ? null : { lat: 24.4, lng: 46.6 },
  );
});

const place = { center: [46.6, 24.4], zoom: 17, userInteraction: true };

test.each([
  ['left the screen', () => navigationRef.reset({ index: 0, routes: [{ name: 'SelectLocationScreen' }] })],
  ['moved the map', () => fireEvent(screen.getByTestId('map'), 'regionWillChange', { nativeEvent: place })],
  ['confirmed another place', () => tap('next')],
])('ignores the device’s location if the user %s before it was found', async (_, actMeanwhile) => {
  let resolveLocation = () => {};
  jest.mocked(getCurrentLocation).mockReturnValue(
    new Promise((resolve) => {
      resolveLocation = () => resolve({ lat: 21.5, lng: 39.2 });
    }),
  );
  jest.mocked(fetchGeoCode).mockResolvedValue({ geoCode: { city: 'الرياض' } as GeoCode, stcCoverage: null });
  await renderWithProviders(<SelectLocationScreen />, {
    as: 'owner',
    route: 'SelectLocationScreen',
    params: { region },
  });
  await tap('my_location');
  await actMeanwhile();
  resolveLocation();
  await waitForResponses();
  expect(getCurrentDraftAccessor('request').read().location).not.toEqual({ lat: 21.5, lng: 39.2 });
});

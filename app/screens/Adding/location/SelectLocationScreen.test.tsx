import { screen, waitFor } from '@testing-library/react-native';
import { fetchGeoCode, type GeoCode } from '@/app/api/geocode';
import { navigationRef } from '@/app/core/navigation';
import { getCurrentLocation } from '@/app/core/position';
import { draftOf } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { settle } from '@/testing/network';
import '@/testing/server';
import { SelectLocationScreen } from './SelectLocationScreen';

jest.mock('@/app/api/geocode', () => ({ fetchGeoCode: jest.fn() }));
jest.mock('@/app/core/position', () => ({ getCurrentLocation: jest.fn() }));

const region = { latitude: 24.4, longitude: 46.6, latitudeDelta: 0.008, longitudeDelta: 0.008 };

test.each([
  ['goes on to the features once its place is known', false, ['EntryFirstScreen']],
  ['takes nobody further who has left it before that', true, []],
])('the page %s', async (_, leaves, pages) => {
  let answer = () => {};
  jest.mocked(fetchGeoCode).mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ geoCode: { city: 'الرياض' } as GeoCode, stcCoverage: null });
    }),
  );
  const { opened } = await draw(<SelectLocationScreen />, {
    route: 'SelectLocationScreen',
    params: { region },
  });
  await tap('next');
  await waitFor(() => expect(screen.getByRole('button', { name: strings('next') })).toBeDisabled());
  if (leaves) navigationRef.reset({ index: 0, routes: [{ name: 'SelectLocationScreen' }] });
  answer();
  await settle();
  expect(opened.map(({ name }) => name)).toEqual(pages);
  expect(draftOf('request').read().location).toEqual(leaves ? null : { lat: 24.4, lng: 46.6 });
});

test('the place of a device that finds itself late does not move a listing that has left the map', async () => {
  let find = () => {};
  jest.mocked(getCurrentLocation).mockReturnValue(
    new Promise((resolve) => {
      find = () => resolve({ lat: 21.5, lng: 39.2 });
    }),
  );
  jest.mocked(fetchGeoCode).mockResolvedValue({ geoCode: { city: 'الرياض' } as GeoCode, stcCoverage: null });
  await draw(<SelectLocationScreen />, { as: 'owner', route: 'SelectLocationScreen', params: { region } });
  await tap('my_location');
  navigationRef.reset({ index: 0, routes: [{ name: 'SelectLocationScreen' }] });
  find();
  await settle();
  expect(draftOf('request').read().location).toBeNull();
});

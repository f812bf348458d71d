import { LocationManager } from '@maplibre/maplibre-react-native';
import * as Location from 'expo-location';
import { getPosition } from '.';

jest.mock('expo-location');
jest.mock('@maplibre/maplibre-react-native', () => ({ LocationManager: { getCurrentPosition: jest.fn() } }));

test('returns the position on the map if Google Play services are missing, unless it is old', async () => {
  jest.mocked(Location.getCurrentPositionAsync).mockRejectedValue(new Error('17: API is not available'));
  const showPosition = (age: number) =>
    jest.mocked(LocationManager.getCurrentPosition).mockResolvedValue({
      coords: { latitude: 24.7, longitude: 46.7, accuracy: 20 },
      timestamp: Date.now() - age,
    } as Awaited<ReturnType<typeof LocationManager.getCurrentPosition>>);
  showPosition(5_000);
  expect(await getPosition()).toEqual({ lat: 24.7, lng: 46.7, accuracy: 20 });
  showPosition(3_600_000);
  await expect(getPosition()).rejects.toThrow('not available');
});

test('gives up after the time-out, even if the phone never returns its last position', async () => {
  jest.mocked(Location.getLastKnownPositionAsync).mockReturnValue(new Promise(() => undefined));
  await expect(getPosition({ maximumAge: 10_000, timeout: 10 })).rejects.toThrow('timed out');
});

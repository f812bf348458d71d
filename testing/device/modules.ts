import { isGranted } from './permissions';

const { modules } = globalThis.expo;
const secrets = new Map<string, string>();

// A phone in the middle of Riyadh.
async function getPosition() {
  const isExact = isGranted('ACCESS_FINE_LOCATION');
  if (!isExact && !isGranted('ACCESS_COARSE_LOCATION')) {
    throw new Error('Not authorized to use location services');
  }
  return { coords: { latitude: 24.7136, longitude: 46.6753, accuracy: isExact ? 10 : 2000 } };
}

// This package brings a stand-in of its own, which wins over ours and knows no place.
Object.assign(jest.requireActual('expo-location/mocks/ExpoLocation'), {
  getCurrentPositionAsync: getPosition,
  getLastKnownPositionAsync: getPosition,
});

Object.assign(modules, {
  ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }) },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoScreenCapture: {},
  ExpoInAppUpdates: { startUpdate: async () => false },
});

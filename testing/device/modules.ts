import { isPermissionGranted } from './permissions';

const { modules } = globalThis.expo;
const secrets = new Map<string, string>();
/** The tasks that currently keep the screen on. */
export const screenTasks = new Set<string>();

// Returns a position in the center of Riyadh.
async function getPosition() {
  const isExact = isPermissionGranted('ACCESS_FINE_LOCATION');
  if (!isExact && !isPermissionGranted('ACCESS_COARSE_LOCATION')) {
    throw new Error('Not authorized to use location services');
  }
  return { coords: { latitude: 24.7136, longitude: 46.6753, accuracy: isExact ? 10 : 2000 } };
}

// `expo-location` ships its own mock, which returns no position. Adding an `ExpoLocation` module to the list
// below would have no effect, because `jest-expo` prefers the shipped mock. So change the shipped mock.
Object.assign(jest.requireActual('expo-location/mocks/ExpoLocation'), {
  getCurrentPositionAsync: getPosition,
  getLastKnownPositionAsync: getPosition,
});

// Without the package's mock, the app would wait for the heights of the system bars and render nothing.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

Object.assign(modules, {
  ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }) },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoScreenCapture: {},
  ExpoKeepAwake: {
    activate: async (task: string) => void screenTasks.add(task),
    deactivate: async (task: string) => void screenTasks.delete(task),
  },
  ExpoInAppUpdates: { startUpdate: async () => false },
});

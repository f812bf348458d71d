import { getNetworkStateAsync } from 'expo-network';
import { isKnownOffline, onConnectionChange } from '.';

jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn(), getNetworkStateAsync: jest.fn() }));

test('a connection is found again of which the device tells nothing', async () => {
  jest.useFakeTimers();
  const told: boolean[] = [];
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected: false });
  onConnectionChange((isConnected) => told.push(isConnected));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(isKnownOffline()).toBe(true);
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(told).toEqual([false, true]);
});

import { getNetworkStateAsync } from 'expo-network';
import { isKnownOffline, onConnectionChange } from '.';

jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn(), getNetworkStateAsync: jest.fn() }));

test('detects a restored connection that the device does not report', async () => {
  jest.useFakeTimers();
  const reports: boolean[] = [];
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected: false });
  onConnectionChange((isConnected) => reports.push(isConnected));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(isKnownOffline()).toBe(true);
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(reports).toEqual([false, true]);
});

import { act, screen, waitFor } from '@testing-library/react-native';
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import { appStore } from '@/app/core/store';
import { logout } from '@/app/state';
import { sendAppToBackground } from '@/testing/clock';
import { waitForResponses } from '@/testing/network';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';

jest.mock('expo-network', () => ({
  addNetworkStateListener: jest.fn(),
  getNetworkStateAsync: jest.fn(async () => ({ isConnected: true })),
}));

const isSignedIn = () => Boolean(appStore.getState().auth.user);
const countUserRequests = async () => (await server.requests('User.get')).length;

function setConnected(isConnected: boolean) {
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected });
  const [report] = jest.mocked(addNetworkStateListener).mock.calls[0] ?? [];
  act(() => report?.({ isConnected }));
}

test('fetches the user once at startup, or when Wi-Fi is switched on in the phone’s settings', async () => {
  await renderApp({ as: 'owner' });
  await waitForResponses();
  expect([isSignedIn(), await countUserRequests()]).toEqual([true, 1]);

  screen.unmount();
  appStore.dispatch(logout());
  setConnected(false);
  await renderApp({ as: 'owner' });
  expect(isSignedIn()).toBe(false);
  sendAppToBackground();
  setConnected(true);
  await waitFor(() => expect(isSignedIn()).toBe(true));
  expect(await countUserRequests()).toBe(2);
});

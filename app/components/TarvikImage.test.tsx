import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appConfig } from '@/app/core/config';
import { TarvikImage, toImageSource } from './TarvikImage';

const mockListeners = new Set<(isConnected: boolean) => void>();
jest.mock('@/platform/network', () => ({
  onConnectionChange: (listener: (isConnected: boolean) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

test('a remote picture carries the one "Referer" and its own priority; an asset passes unchanged', () => {
  const headers = { Referer: appConfig.imageReferer };
  expect(toImageSource({ uri: 'a', headers: { Other: 'x' } })).toEqual({
    uri: 'a',
    priority: 'high',
    headers,
  });
  expect(toImageSource({ uri: 'a', priority: 'low' })).toEqual({ uri: 'a', priority: 'low', headers });
  expect(toImageSource(7)).toBe(7);
});

test('a picture is loaded anew when the connection returns, if it had failed', async () => {
  await render(<TarvikImage source={{ uri: 'a' }} testID="picture" />);
  const picture = () => screen.getByTestId('picture');
  const first = picture();
  expect(mockListeners.size).toBe(0);

  await fireEvent(first, 'error');
  const report = (isConnected: boolean) =>
    act(() => {
      for (const tell of mockListeners) tell(isConnected);
    });
  await report(false);
  expect(picture() === first).toBe(true);
  await report(true);
  expect(picture() === first).toBe(false);
});

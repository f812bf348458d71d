import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appConfig } from '@/app/core/config';
import { addRefererHeader, TarvikImage } from './TarvikImage';

const mockListeners = new Set<(isConnected: boolean) => void>();
jest.mock('@/platform/network', () => ({
  onConnectionChange: (listener: (isConnected: boolean) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

test('a remote image gets the "Referer" header and a priority, and an asset stays unchanged', () => {
  const headers = { Referer: appConfig.imageReferer };
  expect(addRefererHeader({ uri: 'a', headers: { Other: 'x' } })).toEqual({
    uri: 'a',
    priority: 'high',
    headers,
  });
  expect(addRefererHeader({ uri: 'a', priority: 'low' })).toEqual({ uri: 'a', priority: 'low', headers });
  expect(addRefererHeader(7)).toBe(7);
});

test('passes the headers in the prop that Android reads', async () => {
  await render(<TarvikImage source={{ uri: 'a' }} testID="picture" />);
  expect(screen.getByTestId('picture')).toHaveProp('headers', { Referer: appConfig.imageReferer });
});

test('an image that failed to load is loaded again when the connection returns', async () => {
  await render(<TarvikImage source={{ uri: 'a' }} testID="picture" />);
  const picture = () => screen.getByTestId('picture');
  const first = picture();
  expect(mockListeners.size).toBe(0);

  await fireEvent(first, 'error');
  const report = (isConnected: boolean) =>
    act(() => {
      for (const listener of mockListeners) listener(isConnected);
    });
  await report(false);
  expect(picture() === first).toBe(true);
  await report(true);
  expect(picture() === first).toBe(false);
});

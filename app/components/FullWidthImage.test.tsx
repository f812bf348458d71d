import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { FullWidthImage } from './FullWidthImage';

test.each([
  ['fails to load', (fail: () => void) => fail()],
  ['has no size', (_: () => void, succeed: (width: number, height: number) => void) => succeed(0, 0)],
])('reserves space for an image, until it %s', async (_, respond) => {
  const getSize = jest.spyOn(Image, 'getSizeWithHeaders').mockReturnValue(undefined as never);
  const hasSpace = () => 'aspectRatio' in StyleSheet.flatten(screen.root.props.style);
  render(<FullWidthImage source="https://example.com/photo.jpg" />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
  expect(hasSpace()).toBe(true);
  const [, , succeed, fail] = getSize.mock.lastCall ?? [];
  await act(async () => respond(fail as () => void, succeed as () => void));
  expect(hasSpace()).toBe(false);
});

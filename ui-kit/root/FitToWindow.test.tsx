import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BottomDrawer } from '../drawers';
import { KeyboardAvoidingArea } from '../frames/KeyboardAvoidingArea';
import { KitRoot } from '.';

const { width, ...window } = Dimensions.get('window');
const setWidth = (newWidth: number) =>
  act(() =>
    Dimensions.set({ window: { ...window, width: newWidth }, screen: { ...window, width: newWidth } }),
  );

afterEach(() => setWidth(width));

test('scales the app to a window that has become narrower', () => {
  render(
    <KitRoot>
      <Text>Search</Text>
    </KitRoot>,
  );
  const getRoot = () => screen.getByText('Search').parent?.parent;
  expect(getRoot()).not.toHaveStyle({ width });
  setWidth(width / 2);
  expect(getRoot()).toHaveStyle({ width, height: '200%', transform: [{ scale: 0.5 }] });
});

test('a drawer that is open while the window changes stays below the status bar', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <BottomDrawer visible />
    </SafeAreaInsetsContext>,
  );
  const getArea = () =>
    screen.UNSAFE_getByType(KeyboardAvoidingArea).findAll(({ type }) => typeof type === 'string')[0];
  expect(getArea()).toHaveStyle({ paddingTop: 24 });
  setWidth(width / 2);
  expect(getArea()).toHaveStyle({ paddingTop: 48 });
});

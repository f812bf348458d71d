import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, DeviceEventEmitter, StyleSheet, TextInput, View } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { hideErrorToast } from './currentToast';
import { TarvikToastProvider } from './TarvikToastProvider';
import { toast } from './toast';

jest.useFakeTimers();

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

function Hosts({ drawer }: { drawer: boolean }) {
  return (
    <>
      <TarvikToastProvider />
      {drawer && (
        <View testID="drawer">
          <TarvikToastProvider />
        </View>
      )}
    </>
  );
}

test('a new toast is announced, replaces the current one, and stays for its full time', () => {
  render(<TarvikToastProvider />);
  toast({ body: 'saved' });
  pass(8000);
  toast({ body: 'not sent', type: 'error' });
  pass(100);
  expect(screen.queryByText('saved')).toBeNull();
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith('not sent');
  pass(6800);
  expect(screen.getByText('not sent')).toBeTruthy();
  pass(200);
  expect(screen.queryByText('not sent')).toBeNull();
});

test('hideErrorToast hides an error, but no other toast', () => {
  render(<TarvikToastProvider />);
  toast({ body: 'not sent', type: 'error' });
  pass(100);
  act(hideErrorToast);
  expect(screen.queryByText('not sent')).toBeNull();
  toast({ body: 'new message', type: 'info' });
  pass(100);
  act(hideErrorToast);
  expect(screen.getByText('new message')).toBeTruthy();
  pass(10000);
});

test('pressing a toast calls onPress, then hides the toast', () => {
  render(<TarvikToastProvider />);
  const onPress = jest.fn(() => expect(screen.getByText('details')).toBeTruthy());
  toast({ body: 'details', onPress });
  pass(100);
  fireEvent.press(screen.getByText('details'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('details')).toBeNull();
});

test('a toast appears above the keyboard and the focused input', async () => {
  View.prototype.measureInWindow = function measureInWindow(report) {
    report(0, 0, 360, this.props.accessibilityLiveRegion ? 760 : 40);
  };
  const keyboard = (event: 'Show' | 'Hide') =>
    DeviceEventEmitter.emit(`keyboardDid${event}`, { endCoordinates: { screenY: 460 } });
  render(<TarvikToastProvider />);
  toast({ body: 'wrong password' });
  const getBottomOffset = async () => {
    await act(() => jest.advanceTimersByTimeAsync(400));
    const isPlaced = ({ props }: ReactTestInstance) => StyleSheet.flatten(props.style)?.bottom > 0;
    return StyleSheet.flatten(screen.root.find(isPlaced).props.style).bottom;
  };
  expect(await getBottomOffset()).toBe(80);
  keyboard('Show');
  expect(await getBottomOffset()).toBe(380);
  const measureInWindow = (report: (...place: number[]) => void) => report(0, 360, 360, 40);
  const field = { isConnected: true, measureInWindow };
  const focus = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  expect(await getBottomOffset()).toBe(308);
  focus.mockRestore();
  keyboard('Hide');
  expect(await getBottomOffset()).toBe(80);
  pass(10000);
});

test('a toast appears above an open drawer, stays when it closes, and moves above the next drawer', () => {
  const inDrawer = () =>
    Boolean(screen.queryByTestId('drawer')?.findAll(({ props }) => props.title === 'saved').length);
  const { rerender } = render(<Hosts drawer />);
  toast({ body: 'saved' });
  pass(100);
  expect(inDrawer()).toBe(true);
  expect(screen.getAllByText('saved')).toHaveLength(1);
  rerender(<Hosts drawer={false} />);
  expect(screen.getAllByText('saved')).toHaveLength(1);
  rerender(<Hosts drawer />);
  expect(inDrawer()).toBe(true);
  expect(screen.getAllByText('saved')).toHaveLength(1);
  pass(10000);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { KeyboardAvoidingArea } from './KeyboardAvoidingArea';

const placeForm = (top: number, height: number) => {
  View.prototype.measureInWindow = (report) => report(0, top, 360, height);
};
const keyboard = (event: 'Show' | 'Hide', screenY: number) =>
  act(() => {
    DeviceEventEmitter.emit(`keyboardDid${event}`, { endCoordinates: { screenY } });
  });

test('the area ends at the top of the keyboard, also after it has moved on the screen', () => {
  placeForm(130, 570);
  render(<KeyboardAvoidingArea style={{ paddingBottom: 16 }} />);
  expect(screen.root).toHaveStyle({ paddingBottom: 16 });
  keyboard('Show', 450);
  expect(screen.root).toHaveStyle({ paddingBottom: 250 });
  // A notice above the form disappears, and the form moves up.
  placeForm(90, 570);
  fireEvent(screen.root, 'layout');
  expect(screen.root).toHaveStyle({ paddingBottom: 210 });
  keyboard('Hide', 760);
  expect(screen.root).toHaveStyle({ paddingBottom: 16 });
});

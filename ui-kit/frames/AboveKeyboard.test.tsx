import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

const stand = (top: number, height: number) => {
  View.prototype.measureInWindow = (report) => report(0, top, 360, height);
};
const keyboard = (event: 'Show' | 'Hide', screenY: number) =>
  act(() => {
    DeviceEventEmitter.emit(`keyboardDid${event}`, { endCoordinates: { screenY } });
  });

test('a form ends where the keyboard begins, whatever stands above and below it', () => {
  stand(130, 570);
  render(<AboveKeyboard style={{ paddingBottom: 16 }} />);
  expect(screen.root).toHaveStyle({ paddingBottom: 16 });
  keyboard('Show', 450);
  expect(screen.root).toHaveStyle({ paddingBottom: 250 });
  // A notice over the form has gone.
  stand(90, 570);
  fireEvent(screen.root, 'layout');
  expect(screen.root).toHaveStyle({ paddingBottom: 210 });
  keyboard('Hide', 760);
  expect(screen.root).toHaveStyle({ paddingBottom: 16 });
});

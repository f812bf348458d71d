import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ConfirmationDialog } from '../dialogs';
import { setAppCallbacks } from '../handle';
import { ignoreDoubleTapAfterScreenChange } from './accidentalTap';
import { BaseTarvikPressable } from './BaseTarvikPressable';

let currentScreen = 'map';
let clock = 0;
let pressCount = 0;

function Control({ labels, opens }: { labels: string[]; opens?: string }) {
  const [index, setIndex] = useState(0);
  const press = () => {
    pressCount += 1;
    setIndex((index + 1) % labels.length);
    currentScreen = opens ?? currentScreen;
  };
  return <BaseTarvikPressable accessibilityLabel={labels[index]} onPress={press} />;
}

function tap(pause: number, event: object = {}) {
  clock += pause;
  fireEvent.press(screen.getByRole('button'), {
    nativeEvent: { timestamp: clock, pageX: 100, pageY: 50, ...event },
  });
}

beforeEach(() => {
  currentScreen = 'map';
  pressCount = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => clock);
  setAppCallbacks({ getCurrentRouteKey: () => currentScreen });
});

test.each([
  ['a switch', { labels: ['Show map', 'Show list'] }, 1],
  ['a link', { labels: ['Open'], opens: 'listing' }, 1],
  ['a stepper', { labels: ['More'] }, 2],
])(
  'two quick taps count as one if the first opens a screen or changes the button: %s',
  (_, control, expectedPresses) => {
    render(<Control {...control} />);
    tap(1000);
    tap(200);
    expect(pressCount).toBe(expectedPresses);
    tap(1000);
    expect(pressCount).toBe(expectedPresses + 1);
  },
);

test('on a slow phone, a tap right after the screen has changed is ignored', () => {
  const onSend = jest.fn();
  render(<BaseTarvikPressable accessibilityLabel="Next" onPress={onSend} />);
  tap(1000);
  clock += 500;
  ignoreDoubleTapAfterScreenChange();
  tap(100);
  expect(onSend).toHaveBeenCalledTimes(1);
  tap(300);
  expect(onSend).toHaveBeenCalledTimes(2);
});

test('the second of two quick taps is ignored even if the browser reports two single clicks', () => {
  render(<Control labels={['Open']} opens="listing" />);
  const single = { detail: 1, pointerType: 'touch' };
  tap(1000, single);
  tap(200, single);
  expect(pressCount).toBe(1);
});

test('two quick taps in different places both count', () => {
  render(<Control labels={['Show map', 'Show list']} />);
  tap(1000);
  tap(200, { pageX: 200 });
  expect(pressCount).toBe(2);
});

test('the second of two quick taps on a delete button does not delete the next photo', () => {
  let photos = ['hall', 'kitchen', 'garden'];
  function Photos() {
    const [visiblePhotos, setVisiblePhotos] = useState(photos);
    photos = visiblePhotos;
    return visiblePhotos.map((photo) => (
      <BaseTarvikPressable
        key={photo}
        accessibilityLabel="Delete"
        onPress={() => setVisiblePhotos(visiblePhotos.filter((otherPhoto) => otherPhoto !== photo))}
      />
    ));
  }
  render(<Photos />);
  for (const [pause, remaining] of [
    [1000, 2],
    [200, 2],
    [1000, 1],
  ] as const) {
    const [button] = screen.getAllByLabelText('Delete');
    clock += pause;
    const nativeEvent = { timestamp: clock, pageX: 100, pageY: 50 };
    fireEvent.press(button as never, { nativeEvent, currentTarget: button });
    expect(photos).toHaveLength(remaining);
  }
});

test('the second of two quick taps does not confirm the dialog that the first tap has opened', () => {
  const onDelete = jest.fn();
  function DeleteButton() {
    const [isDialogOpen, setIsDialogOpen] = useState(false);
    return (
      <>
        <BaseTarvikPressable accessibilityLabel="Delete" onPress={() => setIsDialogOpen(true)} />
        <ConfirmationDialog visible={isDialogOpen} positiveText="Delete" onPositive={onDelete} />
      </>
    );
  }
  render(<DeleteButton />);
  for (const pause of [1000, 200]) {
    clock += pause;
    fireEvent.press(screen.getAllByLabelText('Delete').at(-1) as never, {
      nativeEvent: { timestamp: clock, pageX: 100, pageY: 50 },
    });
  }
  expect(onDelete).not.toHaveBeenCalled();
});

test('a button below a dialog reacts as soon as the dialog has closed', () => {
  const onOpen = jest.fn();
  let closeDialog = () => {};
  function EditButton() {
    const [isDialogOpen, setIsDialogOpen] = useState(false);
    closeDialog = () => setIsDialogOpen(false);
    const open = () => {
      onOpen();
      setIsDialogOpen(true);
    };
    return (
      <>
        <BaseTarvikPressable accessibilityLabel="Edit" onPress={open} />
        <ConfirmationDialog visible={isDialogOpen} />
      </>
    );
  }
  render(<EditButton />);
  tap(1000);
  clock += 3000;
  act(closeDialog);
  tap(250);
  expect(onOpen).toHaveBeenCalledTimes(2);
});

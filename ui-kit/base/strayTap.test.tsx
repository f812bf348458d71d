import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ConfirmationDialog } from '../dialogs';
import { setKitHandle } from '../handle';
import { BaseTarvikPressable } from './BaseTarvikPressable';
import { markScreenChanged } from './strayTap';

let page = 'map';
let clock = 0;
let counted = 0;

function Control({ labels, opens }: { labels: string[]; opens?: string }) {
  const [index, setIndex] = useState(0);
  const press = () => {
    counted += 1;
    setIndex((index + 1) % labels.length);
    page = opens ?? page;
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
  page = 'map';
  counted = 0;
  setKitHandle({ currentPage: () => page });
});

test.each([
  ['a switch', { labels: ['Show map', 'Show list'] }, 1],
  ['a link', { labels: ['Open'], opens: 'listing' }, 1],
  ['a stepper', { labels: ['More'] }, 2],
])('two quick taps on %s', (_, control, quick) => {
  render(<Control {...control} />);
  tap(1000);
  tap(200);
  expect(counted).toBe(quick);
  tap(1000);
  expect(counted).toBe(quick + 1);
});

test('the second tap on a slow phone does not reach the page that has only just come up', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(5000);
  const onSend = jest.fn();
  render(<BaseTarvikPressable accessibilityLabel="Next" onPress={onSend} />);
  tap(1000);
  markScreenChanged();
  now.mockReturnValue(5100);
  tap(600);
  expect(onSend).toHaveBeenCalledTimes(1);
  now.mockReturnValue(5400);
  tap(300);
  expect(onSend).toHaveBeenCalledTimes(2);
  now.mockRestore();
});

test('a phone’s browser tells each tap as a single click', () => {
  render(<Control labels={['Open']} opens="listing" />);
  const single = { detail: 1, pointerType: 'touch' };
  tap(1000, single);
  tap(200, single);
  expect(counted).toBe(1);
});

test('a quick tap elsewhere is another one', () => {
  render(<Control labels={['Show map', 'Show list']} />);
  tap(1000);
  tap(200, { pageX: 200 });
  expect(counted).toBe(2);
});

test('the second tap on the bin of a photo does not delete the one that has moved up', () => {
  let photos = ['hall', 'kitchen', 'garden'];
  function Photos() {
    const [shown, setShown] = useState(photos);
    photos = shown;
    return shown.map((photo) => (
      <BaseTarvikPressable
        key={photo}
        accessibilityLabel="Delete"
        onPress={() => setShown(shown.filter((other) => other !== photo))}
      />
    ));
  }
  render(<Photos />);
  for (const [pause, left] of [
    [1000, 2],
    [200, 2],
    [1000, 1],
  ] as const) {
    const [button] = screen.getAllByLabelText('Delete');
    clock += pause;
    const nativeEvent = { timestamp: clock, pageX: 100, pageY: 50 };
    fireEvent.press(button as never, { nativeEvent, currentTarget: button });
    expect(photos).toHaveLength(left);
  }
});

test('the question that a tap has raised is not answered by the second one', () => {
  const onDelete = jest.fn();
  function Bin() {
    const [isAsking, setIsAsking] = useState(false);
    return (
      <>
        <BaseTarvikPressable accessibilityLabel="Delete" onPress={() => setIsAsking(true)} />
        <ConfirmationDialog visible={isAsking} positiveText="Delete" onPositive={onDelete} />
      </>
    );
  }
  render(<Bin />);
  for (const pause of [1000, 200]) {
    clock += pause;
    fireEvent.press(screen.getAllByLabelText('Delete').at(-1) as never, {
      nativeEvent: { timestamp: clock, pageX: 100, pageY: 50 },
    });
  }
  expect(onDelete).not.toHaveBeenCalled();
});

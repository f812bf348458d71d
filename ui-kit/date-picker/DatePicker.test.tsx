import { fireEvent, render, screen } from '@testing-library/react-native';
import { DatePicker } from '.';

const scrollToRow = (wheel: string, row: number) =>
  fireEvent.scroll(screen.getByTestId(`wheel-${wheel}`), {
    nativeEvent: { contentOffset: { x: 0, y: row * 40 } },
  });
const confirm = () => fireEvent.press(screen.getByText('Ok'));
const open = () => fireEvent.press(screen.getByTestId('date'));

test('31 January becomes the last day of February', () => {
  const onChangeValue = jest.fn();
  render(<DatePicker testID="date" value={Date.UTC(2024, 0, 31)} onChangeValue={onChangeValue} />);
  open();
  scrollToRow('month', 1);
  confirm();
  expect(onChangeValue.mock.calls).toEqual([['gregorian', Date.UTC(2024, 1, 29)]]);
});

test('the earliest date cuts months and days of its own year and month only', () => {
  const minDate = new Date(2024, 4, 15).getTime();
  const maxDate = new Date(2025, 2, 1).getTime();
  const onChangeValue = jest.fn();
  const value = Date.UTC(2024, 4, 20);
  render(<DatePicker testID="date" {...{ value, minDate, maxDate, onChangeValue }} />);
  open();
  scrollToRow('day', 0);
  confirm();
  expect(onChangeValue).toHaveBeenLastCalledWith('gregorian', Date.UTC(2024, 4, 15));

  open();
  scrollToRow('year', 1);
  scrollToRow('month', 11);
  confirm();
  const [, instant] = onChangeValue.mock.lastCall ?? [];
  expect(new Date(instant).toISOString()).toMatch(/^2025-12/);
});

test('the tick shows the same day in the other calendar and chooses there', () => {
  const onChangeValue = jest.fn();
  render(
    <DatePicker testID="date" value={Date.UTC(2024, 2, 11)} showHijriOption onChangeValue={onChangeValue} />,
  );
  expect(screen.getByText('11 / 3 / 2024')).toBeTruthy();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByText('1 / 9 / 1445')).toBeTruthy();
  open();
  scrollToRow('day', 9);
  confirm();
  expect(onChangeValue.mock.calls).toEqual([['hijri', Date.UTC(2024, 2, 20)]]);
});

test('a date with a time is reported once both are chosen', () => {
  const onChangeValue = jest.fn();
  render(
    <DatePicker
      testID="date"
      value={Date.UTC(2024, 2, 10, 8)}
      showTimePicker
      onChangeValue={onChangeValue}
    />,
  );
  open();
  confirm();
  fireEvent.press(screen.getByTestId('BottomDrawer-hide-button'));
  expect(onChangeValue).not.toHaveBeenCalled();

  open();
  confirm();
  scrollToRow('hour', 8);
  scrollToRow('minute', 30);
  scrollToRow('meridiem', 1);
  confirm();
  expect(onChangeValue.mock.calls).toEqual([['gregorian', Date.UTC(2024, 2, 10, 21, 30)]]);
});

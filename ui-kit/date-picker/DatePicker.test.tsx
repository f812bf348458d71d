import { fireEvent, render, screen } from '@testing-library/react-native';
import { DatePicker } from '.';

const scrollToRow = (wheel: string, row: number) =>
  fireEvent.scroll(screen.getByTestId(`wheel-${wheel}`), {
    nativeEvent: { contentOffset: { x: 0, y: row * 40 } },
  });
const confirm = () => fireEvent.press(screen.getByText('Ok'));
const open = () => fireEvent.press(screen.getByTestId('date'));

test('31 January becomes 31 March when the month wheel passes February, and the last day of February there', () => {
  const onChangeValue = jest.fn();
  render(<DatePicker testID="date" value={Date.UTC(2024, 0, 31)} onChangeValue={onChangeValue} />);
  open();
  scrollToRow('month', 1);
  scrollToRow('month', 2);
  confirm();
  expect(onChangeValue).toHaveBeenLastCalledWith('gregorian', Date.UTC(2024, 2, 31));

  open();
  scrollToRow('month', 1);
  confirm();
  expect(onChangeValue).toHaveBeenLastCalledWith('gregorian', Date.UTC(2024, 1, 29));
});

test('the earliest date limits only the months of its year and the days of its month', () => {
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
  const [, timestamp] = onChangeValue.mock.lastCall ?? [];
  expect(new Date(timestamp).toISOString()).toMatch(/^2025-12/);
});

test('another month or year keeps the day and the month, although the first ones start later', () => {
  const onChangeValue = jest.fn();
  const minDate = new Date(2027, 5, 11).getTime();
  const maxDate = new Date(2028, 5, 11).getTime();
  render(<DatePicker testID="date" value={Date.UTC(2027, 5, 13)} {...{ minDate, maxDate, onChangeValue }} />);
  open();
  scrollToRow('month', 2);
  confirm();
  expect(onChangeValue).toHaveBeenLastCalledWith('gregorian', Date.UTC(2027, 7, 13));

  open();
  scrollToRow('year', 1);
  confirm();
  expect(onChangeValue).toHaveBeenLastCalledWith('gregorian', Date.UTC(2028, 7, 13));
});

test('the Hijri checkbox shows the same day in the Hijri calendar, and the drawer then uses that calendar', () => {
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

test('the picker reports a date with a time only after both are confirmed', () => {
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

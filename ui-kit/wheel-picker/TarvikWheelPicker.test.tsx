import { fireEvent, render, screen } from '@testing-library/react-native';
import { TarvikWheelPicker } from '.';

const days = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ label: String(index + 1), value: index + 1 }));

const scrollToRow = (row: number) =>
  fireEvent.scroll(screen.getByTestId('TarvikWheelPicker'), {
    nativeEvent: { contentOffset: { x: 0, y: row * 40 } },
  });

test('the wheel reports its initial option, each new middle option, and the last option if the list gets shorter', () => {
  const onChangeValue = jest.fn();
  const long = days(31);
  render(<TarvikWheelPicker items={long} value={long[4]} onChangeValue={onChangeValue} />);
  expect(onChangeValue.mock.calls).toEqual([[long[4]]]);

  scrollToRow(30);
  expect(onChangeValue).toHaveBeenLastCalledWith(long[30]);

  screen.rerender(<TarvikWheelPicker items={days(28)} value={long[4]} onChangeValue={onChangeValue} />);
  expect(onChangeValue).toHaveBeenLastCalledWith({ label: '28', value: 28 });
});

test('a wheel without options reports nothing', () => {
  const onChangeValue = jest.fn();
  render(<TarvikWheelPicker items={[]} onChangeValue={onChangeValue} />);
  expect(onChangeValue).not.toHaveBeenCalled();
});

test('quick steps add up before the list has scrolled', () => {
  const onChangeValue = jest.fn();
  render(<TarvikWheelPicker items={days(3)} onChangeValue={onChangeValue} />);
  const step = { nativeEvent: { actionName: 'increment' } };
  for (const day of [2, 3, 3]) {
    fireEvent(screen.getByRole('slider'), 'accessibilityAction', step);
    expect(onChangeValue).toHaveBeenLastCalledWith({ label: String(day), value: day });
  }
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Keyboard, TextInput } from 'react-native';
import { OTPInput } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('pressing a cell deletes its digit and all digits after it, and reports the shorter code immediately', () => {
  const onChangeValue = jest.fn();
  render(<OTPInput title="code" onChangeValue={onChangeValue} />);
  expect(onChangeValue).toHaveBeenCalledWith('');

  fireEvent.changeText(screen.getByLabelText('code'), '١٢٣456');
  expect(onChangeValue).toHaveBeenLastCalledWith('123456');
  expect(screen.getByDisplayValue('١٢٣456')).toBeTruthy();

  fireEvent.press(screen.getByText('2'));
  expect(onChangeValue).toHaveBeenLastCalledWith('1');
  expect(screen.queryByText('3')).toBeNull();
});

test('a whole code that a keyboard inserts replaces the digits that are already typed', () => {
  render(<OTPInput title="code" />);
  fireEvent.changeText(screen.getByLabelText('code'), '12');
  fireEvent.changeText(screen.getByLabelText('code'), '12987654');
  expect(screen.getByLabelText('code').props.value).toBe('987654');
});

test('pressing a cell opens the keyboard again after the user has closed it', () => {
  const calls: string[] = [];
  const keyboard = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(false);
  for (const name of ['blur', 'focus'] as const) {
    jest.spyOn(TextInput.prototype, name).mockImplementation(() => calls.push(name));
  }
  render(<OTPInput value="12" />);
  fireEvent.press(screen.getByText('2'));
  expect(calls).toEqual(['blur', 'focus']);
  keyboard.mockReturnValue(true);
  fireEvent.press(screen.getByText('1'));
  expect(calls).toEqual(['blur', 'focus', 'focus']);
});

test('with a screen reader, touches go through the cells to the text input', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true);
  const onChangeValue = jest.fn();
  render(<OTPInput value="12" onChangeValue={onChangeValue} />);
  await act(async () => {});
  fireEvent.press(screen.getByText('2'));
  expect(onChangeValue).toHaveBeenLastCalledWith('12');
});

test('a code given as value fills the cells and is reported', () => {
  const onChangeValue = jest.fn();
  render(<OTPInput cellCounts={4} value="9876" onChangeValue={onChangeValue} />);
  expect(onChangeValue).toHaveBeenCalledWith('9876');
  expect(screen.getByText('6')).toBeTruthy();
});

test('the resend button works only after the countdown, which then starts again', () => {
  const onResendPress = jest.fn();
  render(<OTPInput waitTimeSec={120} resendText="again" onResendPress={onResendPress} />);
  expect(screen.getByText('02:00')).toBeTruthy();
  fireEvent.press(screen.getByText('again'));
  expect(onResendPress).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(121_000));
  expect(screen.queryByText(/:/)).toBeNull();
  fireEvent.press(screen.getByText('again'));
  expect(onResendPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('02:00')).toBeTruthy();
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { TarvikNumberInput } from '.';

test('a page with the field can be left, whatever the owner answers a new value with', () => {
  const onChangeValue = jest.fn(() => false);
  const { unmount } = render(<TarvikNumberInput value={1} onChangeValue={onChangeValue} />);
  fireEvent.press(screen.getByTestId('minus'));
  fireEvent.press(screen.getByTestId('minus'));
  expect(onChangeValue.mock.calls).toEqual([[1], [0]]);
  expect(unmount).not.toThrow();
});

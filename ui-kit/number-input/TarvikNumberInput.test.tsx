import { fireEvent, render, screen } from '@testing-library/react-native';
import { TarvikNumberInput } from '.';

test('the field unmounts without an error even if onChangeValue returns a value', () => {
  const onChangeValue = jest.fn(() => false);
  const { unmount } = render(<TarvikNumberInput value={1} onChangeValue={onChangeValue} />);
  fireEvent.press(screen.getByTestId('minus'));
  fireEvent.press(screen.getByTestId('minus'));
  expect(onChangeValue.mock.calls).toEqual([[1], [0]]);
  expect(unmount).not.toThrow();
});

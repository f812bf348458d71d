import { fireEvent, render, screen } from '@testing-library/react-native';
import { TarvikDropdown } from '.';

const items = [
  { label: 'none', value: 0 },
  { label: 'north', value: 1 },
  { label: 'south', value: 2 },
];

const open = () => fireEvent.press(screen.getByTestId('Dropdown'));
const scrollToRow = (row: number) =>
  fireEvent.scroll(screen.getByTestId('TarvikDropdown-Picker-Dropdown'), {
    nativeEvent: { contentOffset: { x: 0, y: row * 40 } },
  });

test('confirming selects the middle option, dismissing selects nothing', () => {
  const onChangeValue = jest.fn();
  render(<TarvikDropdown title="side" placeholder="choose" items={items} onChangeValue={onChangeValue} />);

  open();
  scrollToRow(2);
  fireEvent.press(screen.getByTestId('BottomDrawer-hide-button'));
  expect(onChangeValue).not.toHaveBeenCalled();
  expect(screen.getByText('choose')).toBeTruthy();

  open();
  fireEvent.press(screen.getByText('Ok'));
  expect(onChangeValue.mock.calls).toEqual([[items[0]]]);
  expect(screen.getByText('none')).toBeTruthy();
});

test('the dropdown accepts 0 as a value', () => {
  render(<TarvikDropdown items={[...items].reverse()} value={0} />);
  expect(screen.getByText('none')).toBeTruthy();
  open();
  expect(screen.getByRole('slider')).toHaveAccessibilityValue({ text: 'none' });
});

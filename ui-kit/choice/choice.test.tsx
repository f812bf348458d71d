import { fireEvent, render, screen } from '@testing-library/react-native';
import {
  TarvikButtonsGroup,
  TarvikCheckbox,
  TarvikNumberOptions,
  TarvikOptionsGroup,
  TarvikSwitch,
  TarvikTagsGroup,
} from '.';

const items = [
  { label: 'any', value: 0 },
  { label: 'family', value: 1 },
];

test('a togglable bar clears its choice and takes it again', () => {
  const onChange = jest.fn();
  render(<TarvikButtonsGroup items={items} value={0} togglable onChangeSelection={onChange} />);
  expect(screen.getByRole('radio', { name: 'any', checked: true })).toBeTruthy();
  fireEvent.press(screen.getByText('any'));
  expect(onChange).toHaveBeenLastCalledWith({ label: '', value: null });
  fireEvent.press(screen.getByText('any'));
  expect(onChange).toHaveBeenLastCalledWith(items[0]);
});

test.each([
  ['options', TarvikOptionsGroup],
  ['tags', TarvikTagsGroup],
])('%s report a new choice once and cannot be cleared', (_, Group) => {
  const onChange = jest.fn();
  render(<Group items={items} onChangeSelection={onChange} />);
  fireEvent.press(screen.getByText('family'));
  // An owner that writes its list in place hands over a new one each time.
  screen.rerender(<Group items={[...items]} onChangeSelection={onChange} />);
  fireEvent.press(screen.getByText('family'));
  expect(onChange.mock.calls).toEqual([[items[1]]]);
});

test('number cells report a given number without a press and keep it when it goes away', () => {
  const onChange = jest.fn();
  render(<TarvikNumberOptions value={3} onChangeValue={onChange} />);
  expect(onChange.mock.calls).toEqual([[3]]);
  screen.rerender(<TarvikNumberOptions onChangeValue={onChange} />);
  expect(screen.getByRole('radio', { name: '3', checked: true })).toBeTruthy();
  fireEvent.press(screen.getByText('أكثر'));
  expect(onChange).toHaveBeenLastCalledWith(6);
});

test('a switch says and reports its own value, not that of the native one', () => {
  const onChange = jest.fn();
  render(<TarvikSwitch title="furnished" value onValueChange={onChange} />);
  fireEvent.press(screen.getByRole('switch', { name: 'furnished', checked: true }));
  expect(onChange).toHaveBeenCalledWith(false);
});

test('a check box answers on its label too, unless it is disabled', () => {
  const onChange = jest.fn();
  render(<TarvikCheckbox onValueChange={onChange}>agree</TarvikCheckbox>);
  fireEvent.press(screen.getByText('agree'));
  expect(onChange.mock.calls).toEqual([[true]]);
  screen.rerender(
    <TarvikCheckbox disabled onValueChange={onChange}>
      agree
    </TarvikCheckbox>,
  );
  fireEvent.press(screen.getByText('agree'));
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onChange).toHaveBeenCalledTimes(1);
});

test.each([TarvikButtonsGroup, TarvikOptionsGroup])(
  'whoever comes to a choice hears what is wrong with it',
  (Group) => {
    const field = { items, title: 'Rent', errorMessage: 'Choose one' };
    const { rerender } = render(<Group {...field} showErrorMessage />);
    for (const radio of screen.getAllByRole('radio'))
      expect(radio.props.accessibilityHint).toBe('Choose one');
    rerender(<Group {...field} errorMessage={undefined} />);
    for (const radio of screen.getAllByRole('radio')) expect(radio.props.accessibilityHint).toBeUndefined();
  },
);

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

test('pressing the selected segment of a togglable group clears the selection, and another press selects it again', () => {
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
])('%s report a new selection once, and pressing again does not clear it', (_, Group) => {
  const onChange = jest.fn();
  render(<Group items={items} onChangeSelection={onChange} />);
  fireEvent.press(screen.getByText('family'));
  // A parent with an inline `items` array passes a new array on each render.
  screen.rerender(<Group items={[...items]} onChangeSelection={onChange} />);
  fireEvent.press(screen.getByText('family'));
  expect(onChange.mock.calls).toEqual([[items[1]]]);
});

test('number options report their initial value, and keep the selection when the value is removed', () => {
  const onChange = jest.fn();
  render(<TarvikNumberOptions value={3} onChangeValue={onChange} />);
  expect(onChange.mock.calls).toEqual([[3]]);
  screen.rerender(<TarvikNumberOptions onChangeValue={onChange} />);
  expect(screen.getByRole('radio', { name: '3', checked: true })).toBeTruthy();
  fireEvent.press(screen.getByText('أكثر'));
  expect(onChange).toHaveBeenLastCalledWith(6);
});

test('a switch uses its own value for screen readers and onValueChange, not the value of the native switch', () => {
  const onChange = jest.fn();
  render(<TarvikSwitch title="furnished" value onValueChange={onChange} />);
  fireEvent.press(screen.getByRole('switch', { name: 'furnished', checked: true }));
  expect(onChange).toHaveBeenCalledWith(false);
});

test('pressing the label toggles a checkbox, unless it is disabled', () => {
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
  'screen readers read the error message with each option',
  (Group) => {
    const field = { items, title: 'Rent', errorMessage: 'Choose one' };
    const { rerender } = render(<Group {...field} showErrorMessage />);
    for (const radio of screen.getAllByRole('radio'))
      expect(radio.props.accessibilityHint).toBe('Choose one');
    rerender(<Group {...field} errorMessage={undefined} />);
    for (const radio of screen.getAllByRole('radio')) expect(radio.props.accessibilityHint).toBeUndefined();
  },
);

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { kitText } from '../handle';
import { TarvikAutoCompleteInput } from '.';

const riyadh = { label: 'Riyadh', value: 1 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = () => fireEvent.press(screen.getByRole('button', { name: /city/ }));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText(kitText('search')), text);
const pause = () => act(() => jest.advanceTimersByTime(300));

test('typing reports once it pauses, to the handler of that moment', () => {
  const before = jest.fn();
  const after = jest.fn();
  render(<TarvikAutoCompleteInput title="city" items={[]} onChangeText={before} />);
  open();
  for (const text of ['R', 'Ri', 'Riy']) type(text);
  screen.rerender(<TarvikAutoCompleteInput title="city" items={[]} onChangeText={after} />);
  pause();
  expect(before).not.toHaveBeenCalled();
  expect(after.mock.calls).toEqual([['Riy']]);
});

test.each([
  [undefined, [['Riyadh']]],
  [false, []],
])('a choice with a new search: %s', (invokeChangeTextAfterSelection, searches) => {
  const onChangeText = jest.fn();
  const onChangeValue = jest.fn();
  const props = { invokeChangeTextAfterSelection, onChangeText, onChangeValue };
  render(<TarvikAutoCompleteInput title="city" items={[riyadh]} {...props} />);
  open();
  fireEvent.press(screen.getByText('Riyadh'));
  pause();
  expect(onChangeValue.mock.calls).toEqual([[riyadh]]);
  expect(onChangeText.mock.calls).toEqual(searches);
  open();
  expect(screen.getByDisplayValue('Riyadh')).toBeTruthy();
});

test('the row for no results appears with a search text and does its own thing', () => {
  const onEmptyTextPress = jest.fn();
  const onChangeValue = jest.fn();
  render(
    <TarvikAutoCompleteInput
      title="city"
      items={[]}
      emptyText="all cities"
      onEmptyTextPress={onEmptyTextPress}
      onChangeValue={onChangeValue}
    />,
  );
  open();
  expect(screen.queryByText('all cities')).toBeNull();
  type('x');
  fireEvent.press(screen.getByText('all cities'));
  expect(onEmptyTextPress).toHaveBeenCalledTimes(1);
  expect(onChangeValue).not.toHaveBeenCalled();
});

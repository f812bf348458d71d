import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { kitText } from '../handle';
import { TarvikAutoCompleteInput } from '.';

const riyadh = { label: 'Riyadh', value: 1 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = () => fireEvent.press(screen.getByRole('button', { name: /city/ }));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText(kitText('search')), text);
const pause = () => act(() => jest.advanceTimersByTime(300));

test('the field reports typed text once after a pause, to the latest onChangeText', () => {
  const firstHandler = jest.fn();
  const secondHandler = jest.fn();
  render(<TarvikAutoCompleteInput title="city" items={[]} onChangeText={firstHandler} />);
  open();
  for (const text of ['R', 'Ri', 'Riy']) type(text);
  screen.rerender(<TarvikAutoCompleteInput title="city" items={[]} onChangeText={secondHandler} />);
  pause();
  expect(firstHandler).not.toHaveBeenCalled();
  expect(secondHandler.mock.calls).toEqual([['Riy']]);
});

test.each([
  [undefined, [['Riyadh']]],
  [false, []],
])(
  'choosing an option starts a new search only if invokeChangeTextAfterSelection allows it: %s',
  (invokeChangeTextAfterSelection, searches) => {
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
  },
);

test('the row for no results appears only with a search text, and calls onEmptyTextPress', () => {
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

import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { NumberRangeTextInput, TarvikTextInput, type TarvikTextInputProps, toLatinDigits } from '.';

const CARD = [/\d/, /\d/, /\d/, /\d/, ' ', /\d/, /\d/, /\d/, /\d/];

function ControlledInput(props: TarvikTextInputProps) {
  const [value, setValue] = useState('');
  return (
    <TarvikTextInput
      {...props}
      placeholder="field"
      value={value}
      onChangeText={(...texts) => {
        setValue(texts[0]);
        props.onChangeText?.(...texts);
      }}
    />
  );
}

test.each([
  ['a price', { isCurrency: true }, '1234567', '1234567', '1,234,567'],
  ['a price in Arabic digits', { isCurrency: true }, '١٢٣٤', '1234', '1,234'],
  ['a price with a fraction', { isCurrency: true }, '1250.75', '1250', '1,250'],
  ['a price with three decimals', { isCurrency: true }, '1250.000', '1250', '1,250'],
  ['a price with points as thousands separators', { isCurrency: true }, '1.250.000', '1250000', '1,250,000'],
  ['a price with Arabic separators and three decimals', { isCurrency: true }, '1٬250٫000', '1250', '1,250'],
  ['a price after its currency', { isCurrency: true }, 'ر.س 850000', '850000', '850,000'],
  ['a price in a sentence', { isCurrency: true }, 'Price: 1,250.000 SAR.', '1250', '1,250'],
  ['a price with a decimal comma', { isCurrency: true }, '1.250,50', '1250', '1,250'],
  [
    'a price with a decimal comma but no thousands separator',
    { isCurrency: true },
    '1250,50',
    '1250',
    '1,250',
  ],
  [
    'a price with too many digits',
    { isCurrency: true },
    '1'.repeat(22),
    '1'.repeat(15),
    '111,111,111,111,111',
  ],
  ['a price with a maximum length', { isCurrency: true, maxLength: 4 }, ' 1,250 ', '1250', '1,250'],
  ['a security code', { keyboardType: 'numeric', maxLength: 3 }, ' 1234', '123', '123'],
  ['a name with a maximum length', { maxLength: 3 }, ' شقة', ' شق', ' شق'],
  ['only a decimal point', { isCurrency: true }, '.', '', ''],
  ['a decimal number in Arabic digits', { keyboardType: 'numeric' }, '٢٫٥', '2.5', '2.5'],
  [
    'an ID number with spaces',
    { keyboardType: 'number-pad' },
    ' 1044 100\u00a0001\u200f',
    '1044100001',
    '1044100001',
  ],
  ['a phone number in Persian digits', { keyboardType: 'phone-pad' }, '۰۵۰۱', '0501', '0501'],
  ['a card number', { mask: CARD }, '٤٥٦٧8', '45678', '4567 8'],
  ['the first four digits of a card number', { mask: CARD }, '4567', '4567', '4567'],
  ['a name with an Arabic digit', {}, 'شقة ٣', 'شقة ٣', 'شقة ٣'],
] as const)('typed text becomes a value and formatted text: %s', (_, props, typed, plain, shown) => {
  const onChangeText = jest.fn();
  render(<ControlledInput {...props} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByPlaceholderText('field'), typed);
  expect(onChangeText).toHaveBeenLastCalledWith(plain, plain, shown);
  expect(screen.getByDisplayValue(shown)).toBeTruthy();
});

test.each([
  ['a decimal point typed inside an amount', { isCurrency: true }, '121345', '12.1,345', '121,345'],
  ['a digit typed into a full input', { maxLength: 3, keyboardType: 'numeric' }, '123', '1923', '123'],
  ['a digit typed into a full card number', { mask: CARD }, '45671234', '45967 1234', '4567 1234'],
  ['another number in a full input', { maxLength: 3, keyboardType: 'numeric' }, '123', '4563', '456'],
] as const)('an edit keeps the text after the caret: %s', (_, props, stored, typed, shown) => {
  render(<ControlledInput {...props} />);
  const field = screen.getByPlaceholderText('field');
  fireEvent.changeText(field, stored);
  fireEvent.changeText(field, typed);
  expect(field.props.value).toBe(shown);
});

test.each([
  ['1234 1,23412345 12,3451234 1,234123 12312 121 115', '1,234 12,345 1,234 123 12 1 15'],
  // The user types the 6 before the app has formatted the 5.
  ['1234 1,23412345 1,234123456', '1,234 12,345 123,456'],
  ['1250 1,2501250. 1,250.1250', '1,250 1,250. 1,250'],
  // An ordinary keyboard adds each digit to the formatted text.
  ['1 11 111 1111 1,1111 11,11111', '1 11 111 1,111 11,111 1,111,111'],
])('understands keyboards that insert the whole number again after it was formatted: %s', (typed, shown) => {
  render(<ControlledInput isCurrency />);
  const field = screen.getByPlaceholderText('field');
  const texts = typed.split(' ').map((text) => {
    fireEvent.changeText(field, text);
    return field.props.value;
  });
  expect(texts).toEqual(shown.split(' '));
});

test('the digits 0 to 9 replace Arabic digits only after the user has typed', () => {
  function CodeInput() {
    const [value, setValue] = useState('');
    return <TarvikTextInput value={value} onChangeText={(text) => setValue(toLatinDigits(text))} />;
  }
  render(<CodeInput />);
  fireEvent.changeText(screen.getByDisplayValue(''), 'A١٢');
  fireEvent(screen.getByDisplayValue('A١٢'), 'blur');
  expect(screen.getByDisplayValue('A12')).toBeTruthy();
});

test('the digits of a typed fraction are not added to the amount', () => {
  render(<ControlledInput isCurrency />);
  const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('field'), text);
  const shown = () => screen.getByPlaceholderText('field').props.value;
  type('1250');
  type('1,250.');
  type(`${shown()}7`);
  type(`${shown()}5`);
  fireEvent(screen.getByPlaceholderText('field'), 'blur');
  expect(shown()).toBe('1,250');
});

test('an amount that JavaScript writes with an exponent is shown in full', () => {
  render(<TarvikTextInput isCurrency value={String(2e21)} />);
  expect(screen.getByDisplayValue('2,000,000,000,000,000,000,000')).toBeTruthy();
});

test('the first digit of an amount can be replaced if its parent stores a number', () => {
  function NumberInput() {
    const [value, setValue] = useState(1050);
    return (
      <TarvikTextInput isCurrency value={String(value)} onChangeText={(text) => setValue(Number(text))} />
    );
  }
  render(<NumberInput />);
  fireEvent.changeText(screen.getByDisplayValue('1,050'), ',050');
  fireEvent.changeText(screen.getByDisplayValue('050'), '2050');
  fireEvent.changeText(screen.getByDisplayValue('2,050'), '');
  fireEvent.changeText(screen.getByDisplayValue(''), '0');
  fireEvent(screen.getByDisplayValue('0'), 'blur');
  fireEvent.changeText(screen.getByDisplayValue('0'), '05');
  // A keyboard that inserts the whole number again.
  fireEvent.changeText(screen.getByDisplayValue('5'), '552');
  expect(screen.getByDisplayValue('52')).toBeTruthy();
});

test('a focused input is blurred before it unmounts', () => {
  const input = createRef<TextInput>();
  render(<TarvikTextInput ref={input} />);
  const { blur, isFocused } = input.current as jest.MockedObject<TextInput>;
  isFocused.mockReturnValueOnce(true);
  screen.unmount();
  expect(blur).toHaveBeenCalled();
});

test('a range reports an empty side as undefined, and a new value keeps entered text for the same number', () => {
  const onValueChange = jest.fn();
  const range = { minPlaceholder: 'from', maxPlaceholder: 'to', onValueChange };
  render(<NumberRangeTextInput {...range} minValue={0} maxValue={500} />);
  expect(screen.getByDisplayValue('0')).toBeTruthy();

  fireEvent.changeText(screen.getByPlaceholderText('from'), '');
  expect(onValueChange).toHaveBeenLastCalledWith({ min: undefined, max: 500 });

  fireEvent.changeText(screen.getByPlaceholderText('from'), '007');
  screen.rerender(<NumberRangeTextInput {...range} minValue={7} maxValue={null} />);
  expect(screen.getByDisplayValue('007')).toBeTruthy();
  expect(screen.getByPlaceholderText('to').props.value).toBe('');

  screen.rerender(<NumberRangeTextInput {...range} errorMessage="Too low" />);
  for (const end of ['from', 'to']) {
    expect(screen.getByPlaceholderText(end).props.accessibilityHint).toBe('Too low');
  }
});

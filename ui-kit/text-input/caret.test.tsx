import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { I18nManager, type TextInput, type TextInputChangeEvent } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { TarvikTextInput } from '.';
import { useCaret as useCaretInBrowser } from './useCaret.web';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** In all tests, "|" marks the caret. */
const parse = (marked: string) => ({ text: marked.replace('|', ''), caret: marked.indexOf('|') });

test.each([
  ['a typed digit', 'insertText', '12|,345', '12|,345'],
  ['backspace after a comma', 'deleteContentBackward', '19|234', '19|,234'],
  ['forward delete before a comma', 'deleteContentForward', '19|234', '19,|234'],
  ['an Arabic decimal separator', 'insertText', '2٫|5', '2.|5'],
  ['a digit that moves the commas', 'insertText', '129|,345', '129|,345'],
])('in browsers, formatting keeps the caret before the same characters: %s', (_, inputType, typed, shown) => {
  const input = {
    value: parse(typed).text,
    selectionStart: parse(typed).caret,
    setSelectionRange: jest.fn(),
  };
  let runNextFrame = () => {};
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((run) => {
    runNextFrame = () => run(0);
    return 0;
  });
  const { restoreCaret } = renderHook(() => useCaretInBrowser(input)).result.current;
  restoreCaret({ target: input, nativeEvent: { inputType } } as unknown as TextInputChangeEvent);
  input.value = parse(shown).text;
  runNextFrame();
  expect(input.setSelectionRange).toHaveBeenCalledWith(parse(shown).caret, parse(shown).caret);
});

function renderInput(startValue: string, isCurrency: boolean) {
  const ref = createRef<TextInput>();
  function Parent() {
    const [value, setValue] = useState(startValue);
    return (
      <TarvikTextInput
        ref={ref}
        title="field"
        isCurrency={isCurrency}
        value={value}
        onChangeText={setValue}
      />
    );
  }
  render(<Parent />);
  const setSelection = jest.fn();
  Object.assign(ref.current as TextInput, { setSelection });
  return { input: screen.getByLabelText('field'), setSelection };
}

function tap(input: ReactTestInstance, caret: number) {
  fireEvent(input, 'press');
  // Android reports nothing if the caret was already before the first character.
  if (caret)
    fireEvent(input, 'selectionChange', { nativeEvent: { selection: { start: caret, end: caret } } });
}

test('on Android, the caret stays behind a digit that is typed into an amount', () => {
  const { input, setSelection } = renderInput('250000', true);
  const { text, caret } = parse('257|0,000');
  act(() => {
    fireEvent(input, 'change', { nativeEvent: { text, selection: { start: caret, end: caret } } });
    fireEvent.changeText(input, text);
  });
  expect(input.props.value).toBe('2,570,000');
  expect(setSelection).toHaveBeenLastCalledWith(4, 4);
});

test.each([
  ['beside an amount', 'ar', '|25,000', true, '25,000|'],
  ['beside a password', 'ar', '|wrong123', false, 'wrong123|'],
  ['beside an Arabic name', 'ar', '|سارة', false, undefined],
  ['before an amount', 'en', '|25,000', true, undefined],
  ['behind a comma', 'en', '25,|000', true, '25|,000'],
  ['behind a comma that the user typed', 'en', 'Villa 5,| Riyadh', false, undefined],
  ['between digits', 'ar', '2|5,000', true, undefined],
])('on Android, the caret after a tap %s (%s)', (_, language, tapped, isCurrency, expected) => {
  jest.replaceProperty(I18nManager, 'isRTL', language === 'ar');
  const { text, caret } = parse(tapped);
  const { input, setSelection } = renderInput(text, isCurrency);
  tap(input, caret);
  jest.runAllTimers();
  const position = expected && parse(expected).caret;
  expect(setSelection.mock.calls).toEqual(position ? [[position, position]] : []);
});

test('a tap does not move the caret after the user has typed', () => {
  const { input, setSelection } = renderInput('5000', true);
  tap(input, 2);
  fireEvent.changeText(input, '51,000');
  jest.runAllTimers();
  expect(setSelection).not.toHaveBeenCalled();
});

import type { TextInputChangeEvent } from 'react-native';
import { restoreCaret } from './restoreCaret.web';

/** "|" marks the caret: first in the text changed by the browser, then in the formatted text. */
test.each([
  ['a typed digit', 'insertText', '12|,345', '12|,345'],
  ['backspace after a comma', 'deleteContentBackward', '19|234', '19|,234'],
  ['forward delete before a comma', 'deleteContentForward', '19|234', '19,|234'],
  ['an Arabic decimal separator', 'insertText', '2٫|5', '2.|5'],
  ['a digit that moves the commas', 'insertText', '129|,345', '129|,345'],
])('the caret stays before the same characters: %s', (_, inputType, changed, shown) => {
  const input = {
    value: changed.replace('|', ''),
    selectionStart: changed.indexOf('|'),
    setSelectionRange: jest.fn(),
  };
  let runNextFrame = () => {};
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((run) => {
    runNextFrame = () => run(0);
    return 0;
  });
  restoreCaret({ target: input, nativeEvent: { inputType } } as unknown as TextInputChangeEvent);
  input.value = shown.replace('|', '');
  runNextFrame();
  expect(input.setSelectionRange).toHaveBeenCalledWith(shown.indexOf('|'), shown.indexOf('|'));
});

import type { TextInputChangeEvent } from 'react-native';
import { keepCaret } from './keepCaret.web';

/** "|" is the caret: in the text as the browser has changed it, and in the one shown then. */
test.each([
  ['a typed digit', 'insertText', '12|,345', '12|,345'],
  ['a backspace that takes a comma goes past it', 'deleteContentBackward', '19|234', '19|,234'],
  ['a forward delete too', 'deleteContentForward', '19|234', '19,|234'],
  ['an Arabic decimal sign', 'insertText', '2٫|5', '2.|5'],
  ['commas that move', 'insertText', '129|,345', '129|,345'],
])('%s', (_, inputType, changed, shown) => {
  const input = {
    value: changed.replace('|', ''),
    selectionStart: changed.indexOf('|'),
    setSelectionRange: jest.fn(),
  };
  let draw = () => {};
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((run) => {
    draw = () => run(0);
    return 0;
  });
  keepCaret({ target: input, nativeEvent: { inputType } } as unknown as TextInputChangeEvent);
  input.value = shown.replace('|', '');
  draw();
  expect(input.setSelectionRange).toHaveBeenCalledWith(shown.indexOf('|'), shown.indexOf('|'));
});

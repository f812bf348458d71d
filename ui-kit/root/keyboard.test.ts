import { answerKey } from './keyboard.web';

test.each([
  ['Enter', 'link', 1],
  [' ', 'radio', 1],
  // The platform presses it by itself.
  ['Enter', 'radio', 0],
  ['Enter', 'textbox', 0],
])('%j on a %s', (key, role, presses) => {
  const target = { getAttribute: () => role, closest: () => null, click: jest.fn() };
  answerKey({ key, target, preventDefault() {} } as unknown as KeyboardEvent);
  expect(target.click).toHaveBeenCalledTimes(presses);
});

import { activateOrSelectControlByKey } from './keyboard.web';

test.each([
  ['Enter', 'link', 1],
  [' ', 'radio', 1],
  // react-native-web already handles this key.
  ['Enter', 'radio', 0],
  ['Enter', 'textbox', 0],
])('pressing %j on a %s clicks it only if react-native-web does not', (key, role, presses) => {
  const target = { getAttribute: () => role, closest: () => null, click: jest.fn() };
  activateOrSelectControlByKey({ key, target, preventDefault() {} } as unknown as KeyboardEvent);
  expect(target.click).toHaveBeenCalledTimes(presses);
});

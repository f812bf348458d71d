import { createBackHandlerRegistry } from './handlers';

test('calls the newest handler first, and stops at the first that handles the press', () => {
  const handlers = createBackHandlerRegistry();
  const calledHandlers: string[] = [];
  const add = (name: string, handles: boolean) =>
    handlers.add(() => {
      calledHandlers.push(name);
      return handles;
    });

  add('map', true);
  const remove = add('preview', true);
  add('form', false);
  expect(handlers.press()).toBe(true);
  expect(calledHandlers).toEqual(['form', 'preview']);

  remove();
  remove();
  calledHandlers.length = 0;
  handlers.press();
  expect(calledHandlers).toEqual(['form', 'map']);
});

test('returns false when no handler handles the press', () => {
  const handlers = createBackHandlerRegistry();
  expect(handlers.press()).toBe(false);
  handlers.add(() => false);
  expect(handlers.press()).toBe(false);
});

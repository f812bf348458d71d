import { createBackHandlers } from './handlers';

test('the newest handler is asked first, and the first that handles the press ends it', () => {
  const handlers = createBackHandlers();
  const asked: string[] = [];
  const add = (name: string, handles: boolean) =>
    handlers.add(() => {
      asked.push(name);
      return handles;
    });

  add('map', true);
  const remove = add('preview', true);
  add('form', false);
  expect(handlers.press()).toBe(true);
  expect(asked).toEqual(['form', 'preview']);

  remove();
  remove();
  asked.length = 0;
  handlers.press();
  expect(asked).toEqual(['form', 'map']);
});

test('a press that nobody handles is left to the stack', () => {
  const handlers = createBackHandlers();
  expect(handlers.press()).toBe(false);
  handlers.add(() => false);
  expect(handlers.press()).toBe(false);
});

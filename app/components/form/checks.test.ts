import { required } from './checks';

test('a required field accepts 0 and false, but no blank text', () => {
  const values = [undefined, null, '', ' \n', 0, false, 'Huda'];
  expect(values.filter((value) => !required(value))).toEqual([0, false, 'Huda']);
});

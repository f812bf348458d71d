import { required } from './checks';

test('0 and false are answers, blanks are none', () => {
  const values = [undefined, null, '', ' \n', 0, false, 'Huda'];
  expect(values.filter((value) => !required(value))).toEqual([0, false, 'Huda']);
});

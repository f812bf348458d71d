import { fireEvent, render, screen } from '@testing-library/react-native';
import { kitText } from '../handle';
import { TarvikCalendar } from '.';
import { getMonthWeeks } from './month';

test.each([
  ['2024-02-01', '2024-01-28', '2024-03-09'],
  ['2015-02-01', '2015-02-01', '2015-03-14'],
  ['2027-01-01', '2026-12-27', '2027-02-06'],
])('the month of %s has six full weeks', (month, first, last) => {
  const weeks = getMonthWeeks(Date.parse(month));
  expect(weeks).toHaveLength(6);
  expect(weeks[0]?.[0]?.dateString).toBe(first);
  expect(weeks.at(-1)?.at(-1)?.dateString).toBe(last);
});

test('days outside the limits cannot be pressed, and December is followed by January of the next year', () => {
  const onDayPress = jest.fn();
  render(
    <TarvikCalendar
      locale="en"
      initialDate="2024-12-10"
      minDate="2024-12-05"
      maxDate="2025-01-15"
      onDayPress={onDayPress}
    />,
  );
  fireEvent.press(screen.getByLabelText('4 December 2024'));
  expect(onDayPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('5 December 2024'));
  expect(onDayPress).toHaveBeenLastCalledWith({
    year: 2024,
    month: 12,
    day: 5,
    dateString: '2024-12-05',
    timestamp: Date.UTC(2024, 11, 5),
  });

  fireEvent.press(screen.getByLabelText(kitText('nextMonth')));
  expect(screen.getByText('January 2025')).toBeTruthy();
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { appConfig } from '@/app/core/config';
import { BookingCalendar } from './BookingCalendar';
import { formatToDateData } from './dates';

const at = (day: string) => Date.parse(day);

test.each([
  ['the next reserved day', [at('2030-03-12'), at('2030-03-09')], 9],
  ['the last day that can be chosen', [at('2030-03-25')], 20],
])('the latest check-out day is %s', (_, reserved, last) => {
  appConfig.lang = 'en';
  const onDayPressed = jest.fn();
  render(
    <BookingCalendar
      minDate="2030-03-01"
      maxDate="2030-03-20"
      firstDateSelection={formatToDateData(at('2030-03-05'))}
      unavailableDatesTimestamp={reserved}
      onDayPressed={onDayPressed}
    />,
  );
  fireEvent.press(screen.getByLabelText(`${last + 1} March 2030`));
  expect(onDayPressed).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText(`${last} March 2030`));
  expect(onDayPressed).toHaveBeenCalledTimes(1);
});

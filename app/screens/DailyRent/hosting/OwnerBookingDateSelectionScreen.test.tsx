import { fireEvent, screen } from '@testing-library/react-native';
import { getReservedDatesPublic } from '@/app/api/dailyRent';
import { formatToDateData } from '@/app/components/booking';
import { strings } from '@/app/texts';
import { getDailyRentalOfTestOwner } from '@/testing/dailyRental';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { calendarArabicLocal } from '@/ui-kit';
import { getReservedDatesForOwner } from '../operations';
import { OwnerBookingDateSelectionScreen } from './OwnerBookingDateSelectionScreen';

const DAY = 86400000;

async function press(timestamp: number, note = '') {
  const { day, month, year } = formatToDateData(timestamp);
  const name = `${day} ${calendarArabicLocal.monthNames[month - 1]} ${year}${note}`;
  fireEvent.press(await screen.findByRole('button', { name }));
}

test('lets a host block and unblock free days, but not days that guests have booked', async () => {
  const listing = await getDailyRentalOfTestOwner();
  await renderWithProviders(<OwnerBookingDateSelectionScreen />, {
    as: 'owner',
    route: 'OwnerBookingDateSelectionScreen',
    params: { listing },
  });
  const reserved = (await getReservedDatesForOwner({ id: listing.id })) ?? [];
  const now = new Date();
  const nextMonth = Date.UTC(now.getFullYear(), now.getMonth() + 1, 1);
  const days = Array.from({ length: 28 }, (_, index) => nextMonth + index * DAY);
  const freeDays = days.filter((day) => !reserved.some(({ reserved_date }) => reserved_date === day));
  const [blockedDay, unblockedDay, bookedDay] = freeDays;
  const guestDay = reserved.find((day) => !day.is_reserved_by_owner && days.includes(day.reserved_date));
  if (!blockedDay || !unblockedDay || !bookedDay) throw new Error('No day is free');

  await screen.findByText(strings('ical_calendar_sync'));
  fireEvent.press(screen.getByLabelText('الشهر التالي'));
  await press(blockedDay);
  await press(unblockedDay);
  await press(unblockedDay);
  if (guestDay) await press(guestDay.reserved_date, `, ${strings('reserved')}`);
  await press(bookedDay);
  server.addBooking(listing.id, bookedDay);
  await tap('confirm');
  await screen.findByText('لا يمكن تعديل أيام محجوزة من ضيف');
  const again = { name: strings('confirm'), disabled: false };
  fireEvent.press(await screen.findByRole('button', again));
  await screen.findByText(strings('reserved_days_updated'));

  const [, request] = await server.requests('updateOwnerReservedDatesOfListing');
  const ownerReserved = reserved.filter(
    (day) => day.is_reserved_by_owner && day.reserved_date > Date.now() - DAY,
  );
  const dates = [
    ...ownerReserved.map(({ reserved_date }) => ({ date: reserved_date, to_be_reserved: true })),
    { date: blockedDay, to_be_reserved: true },
    { date: unblockedDay, to_be_reserved: false },
  ];
  expect(request?.variables).toEqual({ id: listing.id, dates });
  const reservedForGuests = (await getReservedDatesPublic({ id: listing.id }))?.map(
    (day) => day.reserved_date,
  );
  expect([reservedForGuests?.includes(blockedDay), reservedForGuests?.includes(unblockedDay)]).toEqual([
    true,
    false,
  ]);
});

import { fireEvent, screen } from '@testing-library/react-native';
import { getReservedDatesPublic } from '@/app/api/dailyRent';
import { formatToDateData } from '@/app/components/booking';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { ownUnit } from '@/testing/ownUnit';
import { server } from '@/testing/server';
import { calendarArabicLocal } from '@/ui-kit';
import { getReservedDatesForOwner } from '../operations';
import { OwnerBookingDateSelectionScreen } from './OwnerBookingDateSelectionScreen';

const DAY = 86400000;

async function press(timestamp: number, note = '') {
  const { day, month, year } = formatToDateData(timestamp);
  const name = `${day} ${calendarArabicLocal.monthNames[month - 1]} ${year}${note}`;
  fireEvent.press(await screen.findByRole('button', { name }));
}

test('a host keeps days back and frees them; those of guests stay as they are', async () => {
  const listing = await ownUnit();
  await draw(<OwnerBookingDateSelectionScreen />, {
    as: 'owner',
    route: 'OwnerBookingDateSelectionScreen',
    params: { listing },
  });
  const reserved = (await getReservedDatesForOwner({ id: listing.id })) ?? [];
  const now = new Date();
  const nextMonth = Date.UTC(now.getFullYear(), now.getMonth() + 1, 1);
  const days = Array.from({ length: 28 }, (_, index) => nextMonth + index * DAY);
  const free = days.filter((day) => !reserved.some(({ reserved_date }) => reserved_date === day));
  const [kept, freed, taken] = free;
  const guests = reserved.find((day) => !day.is_reserved_by_owner && days.includes(day.reserved_date));
  if (!kept || !freed || !taken) throw new Error('No day is free');

  await screen.findByText(strings('ical_calendar_sync'));
  fireEvent.press(screen.getByLabelText('الشهر التالي'));
  await press(kept);
  await press(freed);
  await press(freed);
  if (guests) await press(guests.reserved_date, `, ${strings('reserved')}`);
  await press(taken);
  server.book(listing.id, taken);
  await tap('confirm');
  await screen.findByText('لا يمكن تعديل أيام محجوزة من ضيف');
  const again = { name: strings('confirm'), disabled: false };
  fireEvent.press(await screen.findByRole('button', again));
  await screen.findByText(strings('reserved_days_updated'));

  const [, request] = await server.requests('updateOwnerReservedDatesOfListing');
  const own = reserved.filter((day) => day.is_reserved_by_owner && day.reserved_date > Date.now() - DAY);
  const dates = [
    ...own.map(({ reserved_date }) => ({ date: reserved_date, to_be_reserved: true })),
    { date: kept, to_be_reserved: true },
    { date: freed, to_be_reserved: false },
  ];
  expect(request?.variables).toEqual({ id: listing.id, dates });
  const seen = (await getReservedDatesPublic({ id: listing.id }))?.map((day) => day.reserved_date);
  expect([seen?.includes(kept), seen?.includes(freed)]).toEqual([true, false]);
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUpcomingListingDailyPrices } from '@/app/api/dailyRent';
import { formatToDateData } from '@/app/components/booking';
import { startClient } from '@/testing/client';
import { wakeAt } from '@/testing/clock';
import { goBack, navigate } from '@/testing/fingers';
import { ownUnit } from '@/testing/ownUnit';
import { server } from '@/testing/server';
import { calendarArabicLocal } from '@/ui-kit';

test('nights that were booked meanwhile are taken when the host comes back', async () => {
  await startClient({ as: 'owner' });
  const { id } = await ownUnit();
  act(() => navigate('OwnerListingScreen', { listingId: id }));
  fireEvent.press(await screen.findByLabelText('الشهر التالي'));
  const month = (new Date().getMonth() + 1) % 12;
  const coming = (await getUpcomingListingDailyPrices({ listing_id: id })) ?? [];
  const [first, second] = coming
    .filter(({ day_date, availability }) => availability && new Date(day_date).getUTCMonth() === month)
    .map(({ day_date }) => day_date);
  const cellOf = (night = 0) =>
    screen.getByLabelText(
      new RegExp(`^${formatToDateData(night).day} ${calendarArabicLocal.monthNames[month]}`),
    );
  await waitFor(() => expect(cellOf(first)).toBeEnabled());

  act(() => navigate('ServicesScreen'));
  server.book(id, first ?? 0);
  goBack();
  await waitFor(() => expect(cellOf(first)).toBeDisabled());

  expect(cellOf(second)).toBeEnabled();
  server.book(id, second ?? 0);
  wakeAt(new Date());
  await waitFor(() => expect(cellOf(second)).toBeDisabled());
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUpcomingListingDailyPrices } from '@/app/api/dailyRent';
import { formatToDateData } from '@/app/components/booking';
import { wakePhoneAt } from '@/testing/clock';
import { getDailyRentalOfTestOwner } from '@/testing/dailyRental';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { goBack, navigate } from '@/testing/userActions';
import { calendarArabicLocal } from '@/ui-kit';

test('disables newly booked nights when the host returns to the screen', async () => {
  await renderApp({ as: 'owner' });
  const { id } = await getDailyRentalOfTestOwner();
  act(() => navigate('OwnerListingScreen', { listingId: id }));
  fireEvent.press(await screen.findByLabelText('الشهر التالي'));
  const month = (new Date().getMonth() + 1) % 12;
  const upcoming = (await getUpcomingListingDailyPrices({ listing_id: id })) ?? [];
  const [first, second] = upcoming
    .filter(({ day_date, availability }) => availability && new Date(day_date).getUTCMonth() === month)
    .map(({ day_date }) => day_date);
  const findDay = (night = 0) =>
    screen.getByLabelText(
      new RegExp(`^${formatToDateData(night).day} ${calendarArabicLocal.monthNames[month]}`),
    );
  await waitFor(() => expect(findDay(first)).toBeEnabled());

  act(() => navigate('ServicesScreen'));
  server.addBooking(id, first ?? 0);
  goBack();
  await waitFor(() => expect(findDay(first)).toBeDisabled());

  expect(findDay(second)).toBeEnabled();
  server.addBooking(id, second ?? 0);
  wakePhoneAt(new Date());
  await waitFor(() => expect(findDay(second)).toBeDisabled());
});

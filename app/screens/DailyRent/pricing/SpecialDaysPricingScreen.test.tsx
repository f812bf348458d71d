import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUpcomingListingDailyPrices } from '@/app/api/dailyRent';
import { formatToDateData, useSpecialPricing } from '@/app/components/booking';
import { strings } from '@/app/texts';
import { getDailyRentalOfTestOwner } from '@/testing/dailyRental';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { calendarArabicLocal, TarvikText } from '@/ui-kit';
import { SpecialDaysPricingScreen } from './SpecialDaysPricingScreen';

type Listing = Parameters<typeof useSpecialPricing>[0]['listing'];

// Stands for the owner's screen below, which shows the prices in its own calendar.
function ScreenBelow({ listing, days }: { listing: Listing; days: number[] }) {
  const { specialPricesArray } = useSpecialPricing({ listing });
  return <TarvikText>{days.map((day) => specialPricesArray[day]?.price).join(' + ')}</TarvikText>;
}

const getDayLabel = (timestamp: number) => {
  const { day, month, year } = formatToDateData(timestamp);
  return new RegExp(`^${day} ${calendarArabicLocal.monthNames[month - 1]} ${year}`);
};

test('applies a new price to the selected days on all screens, and restores the old price when the input is empty', async () => {
  const listing = await getDailyRentalOfTestOwner();
  const days: number[] = [];
  await renderWithProviders(
    <>
      <SpecialDaysPricingScreen />
      <ScreenBelow listing={listing} days={days} />
    </>,
    { as: 'owner', route: 'SpecialDaysPricingScreen', params: { listing } },
  );
  const nextMonth = (new Date().getMonth() + 1) % 12;
  const upcomingPrices = (await getUpcomingListingDailyPrices({ listing_id: listing.id })) ?? [];
  const freeDays = upcomingPrices.filter(
    ({ day_date, availability }) => availability && new Date(day_date).getUTCMonth() === nextMonth,
  );
  days.push(...freeDays.slice(3, 5).map(({ day_date }) => day_date));
  const oldPrices = freeDays.slice(3, 5).map(({ price }) => price);
  const pick = async (day = 0) =>
    fireEvent.press(await screen.findByRole('button', { name: getDayLabel(day) }));
  const getSentVariables = async () =>
    (await server.requests('updateSingleDayPriceOfListing')).map(({ variables }) => variables);

  await screen.findByText(strings('regular_days'));
  fireEvent.press(screen.getByLabelText('الشهر التالي'));
  await pick(days[0]);
  await pick(days[1]);
  await enterText('new_price', '900');
  await tap('save');
  await screen.findByText('900 + 900');
  const sentInOrder = (await getSentVariables()) as { date: number }[];
  sentInOrder.sort((first, second) => first.date - second.date);
  expect(sentInOrder).toEqual(days.map((date) => ({ listing_id: listing.id, new_price: 900, date })));

  await waitFor(() => expect(screen.queryByLabelText(strings('new_price'))).not.toBeOnTheScreen());
  await pick(days[0]);
  await tap('save');
  await screen.findByText(`${oldPrices[0]} + 900`);
  expect((await getSentVariables()).at(-1)).toMatchObject({ new_price: 0, date: days[0] });

  await pick(days[1]);
  await enterText('new_price', '700');
  await server.fail({ match: 'updateSingleDayPriceOfListing', error: 'Refused', once: true });
  await tap('save');
  await screen.findByText('Refused');
  await tap('save');
  await screen.findByText(`${oldPrices[0]} + 700`);
});

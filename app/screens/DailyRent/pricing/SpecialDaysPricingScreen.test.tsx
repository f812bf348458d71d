import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUpcomingListingDailyPrices } from '@/app/api/dailyRent';
import { formatToDateData, useSpecialPricing } from '@/app/components/booking';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { ownUnit } from '@/testing/ownUnit';
import { server } from '@/testing/server';
import { calendarArabicLocal, TarvikText } from '@/ui-kit';
import { SpecialDaysPricingScreen } from './SpecialDaysPricingScreen';

type Listing = Parameters<typeof useSpecialPricing>[0]['listing'];

// The owner's page lies beneath, with a calendar of its own.
function PageBeneath({ listing, days }: { listing: Listing; days: number[] }) {
  const { specialPricesArray } = useSpecialPricing({ listing });
  return <TarvikText>{days.map((day) => specialPricesArray[day]?.price).join(' + ')}</TarvikText>;
}

const nameOf = (timestamp: number) => {
  const { day, month, year } = formatToDateData(timestamp);
  return new RegExp(`^${day} ${calendarArabicLocal.monthNames[month - 1]} ${year}`);
};

test('picked days take the new price everywhere, and their old one back without one', async () => {
  const listing = await ownUnit();
  const days: number[] = [];
  await draw(
    <>
      <SpecialDaysPricingScreen />
      <PageBeneath listing={listing} days={days} />
    </>,
    { as: 'owner', route: 'SpecialDaysPricingScreen', params: { listing } },
  );
  const nextMonth = (new Date().getMonth() + 1) % 12;
  const coming = (await getUpcomingListingDailyPrices({ listing_id: listing.id })) ?? [];
  const free = coming.filter(
    ({ day_date, availability }) => availability && new Date(day_date).getUTCMonth() === nextMonth,
  );
  days.push(...free.slice(3, 5).map(({ day_date }) => day_date));
  const before = free.slice(3, 5).map(({ price }) => price);
  const pick = async (day = 0) => fireEvent.press(await screen.findByRole('button', { name: nameOf(day) }));
  const sent = async () =>
    (await server.requests('updateSingleDayPriceOfListing')).map(({ variables }) => variables);

  await screen.findByText(strings('regular_days'));
  fireEvent.press(screen.getByLabelText('الشهر التالي'));
  await pick(days[0]);
  await pick(days[1]);
  await enter('new_price', '900');
  await tap('save');
  await screen.findByText('900 + 900');
  const inOrder = (await sent()) as { date: number }[];
  inOrder.sort((one, other) => one.date - other.date);
  expect(inOrder).toEqual(days.map((date) => ({ listing_id: listing.id, new_price: 900, date })));

  await waitFor(() => expect(screen.queryByLabelText(strings('new_price'))).not.toBeOnTheScreen());
  await pick(days[0]);
  await tap('save');
  await screen.findByText(`${before[0]} + 900`);
  expect((await sent()).at(-1)).toMatchObject({ new_price: 0, date: days[0] });

  await pick(days[1]);
  await enter('new_price', '700');
  await server.fail({ match: 'updateSingleDayPriceOfListing', error: 'Refused', once: true });
  await tap('save');
  await screen.findByText('Refused');
  await tap('save');
  await screen.findByText(`${before[0]} + 700`);
});

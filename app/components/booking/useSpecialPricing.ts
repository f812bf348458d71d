import { useMemo, useState } from 'react';
import { getUpcomingListingDailyPrices, updateSingleDayPriceOfListing } from '@/app/api/dailyRent';
import { asList, isDailyRentCategories } from '@/app/core/helpers';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import type { Listing } from '@/app/domain';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { type CalendarDay, colors, toast } from '@/ui-kit';
import { toRequestState } from '../lists';
import { useSubmit } from '../useSubmit';
import type { DayPrices } from './CustomDayRenderer';
import { type DayMarks, formatToCalendarDate, generateCustomStyle } from './dates';

interface Options {
  listing: Pick<Listing, 'id' | 'category'> & Partial<Pick<Listing, 'daily_rentable'>>;
}

const SET_BY_HOST = 'USER_SPECIFIC_DAY';
const special = { customStyles: generateCustomStyle(colors.RED_01, colors.BLACK, colors.RED_05) };
const picked = {
  customStyles: generateCustomStyle(colors.BLUE_01, colors.BLACK, colors.BLUE_05),
  selected: true,
};

type UpcomingPrices = Awaited<ReturnType<typeof getUpcomingListingDailyPrices>>;

function readPrices(upcomingPrices?: UpcomingPrices) {
  const prices: DayPrices = {};
  const marks: DayMarks = {};
  for (const { day_date, price, availability, price_setter } of asList(upcomingPrices)) {
    prices[day_date] = { price, availability };
    if (price_setter === SET_BY_HOST) marks[formatToCalendarDate(day_date)] = special;
  }
  return { prices, marks };
}

/**
 * Loads the price of each upcoming night for a host's listing, and sets a new price for the selected nights.
 */
export function useSpecialPricing({ listing }: Options) {
  const query = useSignedInQuery({
    queryKey: ['getUpcomingListingDailyPrices', listing.id],
    queryFn: () => getUpcomingListingDailyPrices({ listing_id: listing.id }),
    enabled: Boolean(listing.daily_rentable) || isDailyRentCategories(listing.category),
    refetchOnWindowFocus: true,
  });
  const { prices, marks } = useMemo(() => readPrices(query.data), [query.data]);
  const [pickedDays, setPickedDays] = useState<DayMarks>({});
  const [newPrice, setNewPrice] = useState('');
  useMarkUnsavedInput(newPrice);

  function onDayPressed({ timestamp, dateString }: CalendarDay) {
    if (prices[timestamp]?.availability === false) return;
    setPickedDays(({ [dateString]: wasPicked, ...others }) =>
      wasPicked ? others : { ...others, [dateString]: picked },
    );
  }

  const { submit, isPending, isSending } = useSubmit(
    ['updateSingleDayPriceOfListing', listing.id],
    async (days: string[], new_price: number) => {
      const save = async (day: string) => {
        await updateSingleDayPriceOfListing({ listing_id: listing.id, new_price, date: Date.parse(day) });
        setPickedDays(({ [day]: _, ...others }) => others);
      };
      const results = await Promise.allSettled(days.map(save));
      query.refetch();
      // If the price of a night couldn't be saved, throw the error here, so that the entered price isn't
      // cleared. The night stays selected, and the user can try again.
      for (const result of results) if (result.status === 'rejected') throw result.reason;
      setNewPrice('');
      toast({ type: 'success', body: strings('price_updated_successfully') });
    },
  );

  return {
    specialPricesArray: prices,
    specialPriceDates: useMemo(() => ({ ...marks, ...pickedDays }), [marks, pickedDays]),
    isLoading: query.isFetching,
    isLoaded: query.data !== undefined,
    request: toRequestState(query, 'prices_not_loaded'),
    onDayPressed,
    showPriceInput: Object.keys(pickedDays).length > 0,
    newPrice,
    setNewPrice,
    /**
     * Sets the price of the selected nights. If `text` is empty, the nights get the usual price of their
     * weekday again.
     */
    updatePriceForSelectedDates: (text: string) =>
      submit(Object.keys(pickedDays), Number.parseInt(text, 10) || 0),
    isSaveLoading: isPending,
    isSending,
  };
}

import { useQueryClient } from '@tanstack/react-query';
import { calculateNonVat } from '@/app/components/booking';
import { useForm } from '@/app/components/form';
import { combineRequestStates, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useSignedInQuery } from '@/app/state';
import {
  type DayPrice,
  getDailyPrice,
  getDailyRentServiceConfig,
  getListingDiscount,
  updateDailyPrice,
  updateListingDiscount,
} from '../operations';

/**
 * The price of a night on one weekday, in whole riyals, with VAT and without. Both prices are undefined when
 * the input is empty.
 */
interface PricedWeekday {
  day: DayPrice['day'];
  vat?: number;
  nonVat?: number;
}

export interface PricingForm {
  pricing: PricedWeekday[];
  showDiscount: boolean;
  /** Discounts in percent: for stays of a week or longer, and of a month or longer. */
  weeklyDiscount: string;
  monthlyDiscount: string;
}

interface Options {
  listingId: number;
  onSaveSuccess: () => void;
}

// The weekdays of a new unit, which has no prices yet.
const weekdaysWithoutPrice: PricedWeekday[] = [
  { day: 'SATURDAY' },
  { day: 'SUNDAY' },
  { day: 'MONDAY' },
  { day: 'TUESDAY' },
  { day: 'WEDNESDAY' },
  { day: 'THURSDAY' },
  { day: 'FRIDAY' },
];

const emptyForm: PricingForm = { pricing: [], showDiscount: false, weeklyDiscount: '', monthlyDiscount: '' };

/**
 * Loads a unit's saved weekday prices and discounts. They are not cached: each save sends all of them, so
 * outdated values would overwrite newer ones.
 */
function useStoredPricing(listingId: number) {
  const config = useSignedInQuery({
    queryKey: ['getDailyRentingServiceConfig'],
    queryFn: getDailyRentServiceConfig,
  });
  const rate = config.data?.vat_percentage;
  const prices = useSignedInQuery({
    queryKey: ['getDailyPrice', listingId],
    queryFn: async () => asList(await getDailyPrice({ id: listingId })),
    enabled: rate !== undefined,
    gcTime: 0,
  });
  const discount = useSignedInQuery({
    queryKey: ['getListingDiscount', listingId],
    queryFn: () => getListingDiscount({ listing_id: listingId }),
    gcTime: 0,
  });

  const request = combineRequestStates([
    toRequestState(config, 'prices_not_loaded'),
    toRequestState(prices, 'prices_not_loaded'),
    toRequestState(discount, 'prices_not_loaded'),
  ]);
  if (rate === undefined || prices.data === undefined || discount.data === undefined) return { request };
  const { discount_daily_rentable_7_day: week, discount_daily_rentable_28_day: month } = discount.data ?? {};
  const weekdayPrices = prices.data.map(({ day, price }) => ({
    day,
    vat: price,
    nonVat: calculateNonVat(price, rate),
  }));
  const stored: PricingForm = {
    pricing: weekdayPrices.length ? weekdayPrices : weekdaysWithoutPrice,
    showDiscount: Boolean(week || month),
    weeklyDiscount: String(week ?? ''),
    monthlyDiscount: String(month ?? ''),
  };
  return { request, rate, stored };
}

export function useBookingPricing({ listingId, onSaveSuccess }: Options) {
  const queryClient = useQueryClient();
  const { request, rate = 0, stored } = useStoredPricing(listingId);

  async function save({ pricing, showDiscount, weeklyDiscount, monthlyDiscount }: PricingForm) {
    await updateListingDiscount({
      listing_id: listingId,
      discount_daily_rentable_7_day: showDiscount ? Number(weeklyDiscount) : 0,
      discount_daily_rentable_28_day: showDiscount ? Number(monthlyDiscount) : 0,
    });
    const prices = pricing.map(({ day, vat = 0 }) => ({ day, price: vat }));
    await updateDailyPrice({ id: listingId, prices });
  }

  // Reloads the prices after saving, for this screen and for the calendar on the screen below. If the user
  // has reopened this screen while the prices were being saved, it still shows the old prices. Without a
  // reload, the user could save the old prices again by mistake.
  const reloadPrices = () =>
    Promise.all(
      ['getUpcomingListingDailyPrices', 'getDailyPrice', 'getListingDiscount'].map((name) =>
        queryClient.invalidateQueries({ queryKey: [name, listingId] }),
      ),
    );

  const form = useForm({
    key: ['updateDailyPrice', listingId],
    defaultValues: emptyForm,
    stored,
    submit: async (values) => {
      await save(values).finally(reloadPrices);
      onSaveSuccess();
    },
  });
  return { form, rate, request };
}

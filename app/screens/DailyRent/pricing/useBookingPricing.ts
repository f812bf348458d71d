import { useQueryClient } from '@tanstack/react-query';
import { calculateNonVat } from '@/app/components/booking';
import { useForm } from '@/app/components/form';
import { joinRequests, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useOwnQuery } from '@/app/state';
import {
  type DayPrice,
  getDailyPrice,
  getDailyRentServiceConfig,
  getListingDiscount,
  updateDailyPrice,
  updateListingDiscount,
} from '../operations';

/** What a night on one weekday costs, in whole riyals with VAT and without. An emptied field has neither. */
interface PricedWeekday {
  day: DayPrice['day'];
  vat?: number;
  nonVat?: number;
}

export interface PricingForm {
  pricing: PricedWeekday[];
  showDiscount: boolean;
  /** Percentages for a week and more, and for a month and more. */
  weeklyDiscount: string;
  monthlyDiscount: string;
}

interface Options {
  listingId: number;
  onSaveSuccess: () => void;
}

// What the host of a new unit begins with.
const unpriced: PricedWeekday[] = [
  { day: 'SATURDAY' },
  { day: 'SUNDAY' },
  { day: 'MONDAY' },
  { day: 'TUESDAY' },
  { day: 'WEDNESDAY' },
  { day: 'THURSDAY' },
  { day: 'FRIDAY' },
];

const empty: PricingForm = { pricing: [], showDiscount: false, weeklyDiscount: '', monthlyDiscount: '' };

/**
 * What a host has set for the weekdays and for long stays. All of it is sent with each save, so
 * none of it is kept: an earlier visit's prices would come back.
 */
function useStoredPricing(listingId: number) {
  const config = useOwnQuery({
    queryKey: ['getDailyRentingServiceConfig'],
    queryFn: getDailyRentServiceConfig,
  });
  const rate = config.data?.vat_percentage;
  const prices = useOwnQuery({
    queryKey: ['getDailyPrice', listingId],
    queryFn: async () => asList(await getDailyPrice({ id: listingId })),
    enabled: rate !== undefined,
    gcTime: 0,
  });
  const discount = useOwnQuery({
    queryKey: ['getListingDiscount', listingId],
    queryFn: () => getListingDiscount({ listing_id: listingId }),
    gcTime: 0,
  });

  const request = joinRequests([
    toRequestState(config, 'prices_not_loaded'),
    toRequestState(prices, 'prices_not_loaded'),
    toRequestState(discount, 'prices_not_loaded'),
  ]);
  if (rate === undefined || prices.data === undefined || discount.data === undefined) return { request };
  const { discount_daily_rentable_7_day: week, discount_daily_rentable_28_day: month } = discount.data ?? {};
  const priced = prices.data.map(({ day, price }) => ({
    day,
    vat: price,
    nonVat: calculateNonVat(price, rate),
  }));
  const stored: PricingForm = {
    pricing: priced.length ? priced : unpriced,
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

  // The calendar beneath this page shows the prices, too. This page may have been opened anew while
  // they were on their way: with those of before it would take them back.
  const loadAgain = () =>
    Promise.all(
      ['getUpcomingListingDailyPrices', 'getDailyPrice', 'getListingDiscount'].map((name) =>
        queryClient.invalidateQueries({ queryKey: [name, listingId] }),
      ),
    );

  const form = useForm({
    key: ['updateDailyPrice', listingId],
    defaultValues: empty,
    stored,
    submit: async (values) => {
      await save(values).finally(loadAgain);
      onSaveSuccess();
    },
  });
  return { form, rate, request };
}

import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';
import { requireResult } from '@/app/api/createOnce';
import { dayInMilliseconds } from '@/app/core/helpers';
import type { ShownListing } from '@/app/domain';
import { useOwnKey, useUser } from '@/app/state';
import { type BiddingDetails, getListingBiddingDetails, getListingBiddingDetailsAuth } from './operations';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const MONTH = 30 * dayInMilliseconds;

/** The quick sale of a listing, with the user's own offer when one is signed in. */
export function useListingBidding({ id, biddable }: Pick<ShownListing, 'id' | 'biddable'>) {
  const isSignedIn = Boolean(useUser().user);
  const { data, refetch } = useQuery({
    queryKey: useOwnKey(['getListingBiddingDetails', id]),
    queryFn: async () =>
      requireResult(
        await (isSignedIn ? getListingBiddingDetailsAuth : getListingBiddingDetails)({ listing_id: id }),
      ),
    enabled: Boolean(id && biddable),
  });
  const biddingDetails: BiddingDetails | undefined = data;

  const sale = useMemo(() => {
    const { sale_start_date = 0, sale_end_date = 0, user_offer } = biddingDetails ?? {};
    return {
      biddingDetails,
      userOffer: user_offer ?? undefined,
      /** Whole days. */
      duration: Math.trunc((sale_end_date - sale_start_date) / dayInMilliseconds),
      /** As it was when the details came: a sale that ends meanwhile keeps its button. */
      hasEnded: Boolean(biddingDetails) && Date.now() > sale_end_date,
    };
  }, [biddingDetails]);
  return { ...sale, refetch };
}

// Months of thirty days, and in each unit what the larger ones leave.
function splitTime(milliseconds: number) {
  const left = Math.max(milliseconds, 0);
  return {
    months: Math.floor(left / MONTH),
    days: Math.floor((left % MONTH) / dayInMilliseconds),
    hours: Math.floor((left % dayInMilliseconds) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
    seconds: Math.floor((left % MINUTE) / SECOND),
  };
}

/** The time until then, counted down every second. */
export function useTimeLeft(until?: number) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!until) return;
    setNow(Date.now());
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, [until]);
  return splitTime((until ?? 0) - now);
}

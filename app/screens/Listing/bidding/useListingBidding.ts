import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';
import { requireResult } from '@/app/api/createWithoutDuplicates';
import { dayInMilliseconds } from '@/app/core/helpers';
import type { ShownListing } from '@/app/domain';
import { useUser, useUserQueryKey } from '@/app/state';
import { type BiddingDetails, getListingBiddingDetails, getListingBiddingDetailsAuth } from './operations';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const MONTH = 30 * dayInMilliseconds;

/** Loads the details of a listing's quick sale, in which users bid, and the signed-in user's own offer. */
export function useListingBidding({ id, biddable }: Pick<ShownListing, 'id' | 'biddable'>) {
  const isSignedIn = Boolean(useUser().user);
  const { data, refetch } = useQuery({
    queryKey: useUserQueryKey(['getListingBiddingDetails', id]),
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
      /** Duration of the quick sale in whole days. */
      duration: Math.trunc((sale_end_date - sale_start_date) / dayInMilliseconds),
      /**
       * Whether the sale had ended when the data loaded. Doesn't change while the user is writing an offer.
       */
      hasEnded: Boolean(biddingDetails) && Date.now() > sale_end_date,
    };
  }, [biddingDetails]);
  return { ...sale, refetch };
}

// Splits a duration into months (of 30 days), days, hours, minutes, and seconds.
function splitTime(milliseconds: number) {
  const duration = Math.max(milliseconds, 0);
  return {
    months: Math.floor(duration / MONTH),
    days: Math.floor((duration % MONTH) / dayInMilliseconds),
    hours: Math.floor((duration % dayInMilliseconds) / HOUR),
    minutes: Math.floor((duration % HOUR) / MINUTE),
    seconds: Math.floor((duration % MINUTE) / SECOND),
  };
}

/** Returns the time left until a timestamp, updated every second. */
export function useCountdownTo(endTimestamp?: number) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!endTimestamp) return;
    setNow(Date.now());
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, [endTimestamp]);
  return splitTime((endTimestamp ?? 0) - now);
}

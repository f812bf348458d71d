import { useRef } from 'react';
import { getMyListings } from '@/app/api/users';
import { usePagedList } from '@/app/components/lists';
import { useUser } from '@/app/state';
import type { Variables } from '@/contract/document';

type Filters = Omit<Variables<'GET_MY_LISTING'>, 'offset'>;
export type MyListingType = NonNullable<Filters['type']>;

/** Loads the signed-in user's active listings. */
export function useMyListings({ enabled, ...filters }: Filters & { enabled: boolean }) {
  const { type, published, sov_campaigned } = filters;
  const list = usePagedList({
    queryKey: ['getMyListings', type, published, sov_campaigned],
    notLoaded: 'listings_not_loaded',
    fetchPage: (offset: number = 0) => getMyListings({ offset, ...filters }),
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ total }, { rows }) => (total > rows ? rows : undefined),
    enabled,
  });
  // While a list is loading, return the numbers of listings from the last response, so that they don't
  // disappear from the screen. Never return the numbers of another user.
  const userId = useUser().user?.user_id;
  const lastTotals = useRef({ userId, totals: list.pages?.at(-1) });
  const totals =
    list.pages?.at(-1) ?? (lastTotals.current.userId === userId ? lastTotals.current.totals : undefined);
  lastTotals.current = { userId, totals };
  return { list, totalSale: totals?.for_sale_total, totalRent: totals?.for_rent_total };
}

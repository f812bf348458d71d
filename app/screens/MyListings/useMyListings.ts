import { useRef } from 'react';
import { getMyListings } from '@/app/api/users';
import { usePagedList } from '@/app/components/lists';
import { useUser } from '@/app/state';
import type { Variables } from '@/contract/document';

type Conditions = Omit<Variables<'GET_MY_LISTING'>, 'offset'>;
export type MyListingType = NonNullable<Conditions['type']>;

/** The signed-in user's active listings. */
export function useMyListings({ enabled, ...conditions }: Conditions & { enabled: boolean }) {
  const { type, published, sov_campaigned } = conditions;
  const list = usePagedList({
    queryKey: ['getMyListings', type, published, sov_campaigned],
    notLoaded: 'listings_not_loaded',
    fetchPage: (offset: number = 0) => getMyListings({ offset, ...conditions }),
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ total }, { rows }) => (total > rows ? rows : undefined),
    enabled,
  });
  // Every answer counts both kinds: the last one does so until the next is there.
  const userId = useUser().user?.user_id;
  const counted = useRef({ userId, totals: list.pages?.at(-1) });
  const totals =
    list.pages?.at(-1) ?? (counted.current.userId === userId ? counted.current.totals : undefined);
  counted.current = { userId, totals };
  return { list, totalSale: totals?.for_sale_total, totalRent: totals?.for_rent_total };
}

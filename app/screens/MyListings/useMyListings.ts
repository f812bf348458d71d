import { getMyListings } from '@/app/api/users';
import { usePagedList } from '@/app/components/lists';
import type { Variables } from '@/contract/document';

type Conditions = Omit<Variables<'GET_MY_LISTING'>, 'offset'>;
export type MyListingType = NonNullable<Conditions['type']>;

/** The signed-in user's active listings. The totals are those of the last page. */
export function useMyListings({ enabled, ...conditions }: Conditions & { enabled: boolean }) {
  const { type, published, sov_campaigned } = conditions;
  const list = usePagedList({
    queryKey: ['getMyListings', type, published, sov_campaigned],
    fetchPage: (offset: number = 0) => getMyListings({ offset, ...conditions }),
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ total }, { rows }) => (total > rows ? rows : undefined),
    enabled,
  });
  const last = list.shownPages?.at(-1);
  return {
    list,
    total: last?.total ?? 0,
    totalSale: last?.for_sale_total ?? 0,
    totalRent: last?.for_rent_total ?? 0,
  };
}

import { useAppRoute } from '@/app/core/navigation';
import { useOwnQuery } from '@/app/state';
import type { TranslationKey } from '@/app/texts';
import { requestOf } from '../lists';
import { useIsOrdered, type useOrder } from '../useOrder';

/**
 * What a form starts from that changes one record. It is read when the earlier change of the same
 * key has been answered: with the values of before, the next save would take that one back.
 */
export function useStored<Value>(
  change: Parameters<typeof useOrder>[0],
  read: () => Promise<Value>,
  notLoaded: TranslationKey,
) {
  const isChanging = useIsOrdered(change);
  const { key: pageKey } = useAppRoute();
  const query = useOwnQuery({
    queryKey: ['stored', pageKey, change],
    queryFn: read,
    enabled: ({ state }) => !isChanging && state.data === undefined,
    gcTime: 0,
  });
  return {
    stored: query.data,
    request: { ...requestOf(query, notLoaded), isFetching: query.isFetching || isChanging },
  };
}

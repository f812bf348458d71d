import { useAppRoute } from '@/app/core/navigation';
import { useOwnQuery } from '@/app/state';
import type { TranslationKey } from '@/app/texts';
import { toRequestState } from '../lists';
import { useIsSubmitting, type useSubmit } from '../useSubmit';

/**
 * What a form starts from that changes one record. It is read when the earlier change of the same
 * key has been answered: with the values of before, the next save would take that one back.
 */
export function useStored<Value>(
  change: Parameters<typeof useSubmit>[0],
  read: () => Promise<Value>,
  notLoaded: TranslationKey,
) {
  const isChanging = useIsSubmitting(change);
  const { key: pageKey } = useAppRoute();
  const query = useOwnQuery({
    queryKey: ['stored', pageKey, change],
    queryFn: read,
    enabled: ({ state }) => !isChanging && state.data === undefined,
    gcTime: 0,
  });
  return {
    stored: query.data,
    request: { ...toRequestState(query, notLoaded), isFetching: query.isFetching || isChanging },
  };
}

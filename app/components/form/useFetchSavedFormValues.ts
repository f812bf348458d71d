import { useAppRoute } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import type { TranslationKey } from '@/app/texts';
import { toRequestState } from '../lists';
import { useIsSubmitting, type useSubmit } from '../useSubmit';

/**
 * Loads the stored values for a form that edits one record. First waits for a pending save with the same key.
 * Otherwise the form would show old values, and the next save would undo the pending one.
 */
export function useFetchSavedFormValues<Value>(
  submitKey: Parameters<typeof useSubmit>[0],
  fetchValues: () => Promise<Value>,
  errorMessageKey: TranslationKey,
) {
  const isSaving = useIsSubmitting(submitKey);
  const { key: routeKey } = useAppRoute();
  const query = useSignedInQuery({
    queryKey: ['stored', routeKey, submitKey],
    queryFn: fetchValues,
    enabled: ({ state }) => !isSaving && state.data === undefined,
    gcTime: 0,
  });
  return {
    stored: query.data,
    request: { ...toRequestState(query, errorMessageKey), isFetching: query.isFetching || isSaving },
  };
}

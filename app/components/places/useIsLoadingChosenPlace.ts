import { type MutationFilters, useMutationState } from '@tanstack/react-query';
import { queryClient } from '@/app/core/queryClient';

const lookupMutationKeys = ['getDistrictInfo', 'predictDetails'];
const lookups: MutationFilters = {
  predicate: ({ options }) => lookupMutationKeys.includes(String(options.mutationKey?.[0])),
};

/**
 * Returns whether the coordinates of a chosen place are still loading. The choice can't be confirmed before
 * that.
 */
export const useIsLoadingChosenPlace = () =>
  useMutationState({ filters: lookups, select: ({ state }) => state.status }).at(-1) === 'pending';

/** Call this when the chosen place is no longer needed, so that `useIsLoadingChosenPlace` doesn't wait for it. */
export function forgetChosenPlace() {
  const cache = queryClient.getMutationCache();
  for (const lookup of cache.findAll(lookups)) cache.remove(lookup);
}

import { useIsMutating } from '@tanstack/react-query';

const lookupMutationKeys = ['getDistrictInfo', 'predictDetails'];

/**
 * Returns whether the coordinates of a chosen place are still loading. The choice can't be confirmed before
 * that.
 */
export const useIsLoadingChosenPlace = () =>
  useIsMutating({
    predicate: ({ options }) => lookupMutationKeys.includes(String(options.mutationKey?.[0])),
  }) > 0;

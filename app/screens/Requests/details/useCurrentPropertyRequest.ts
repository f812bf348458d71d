import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { findSearches, type UserSearch } from '@/app/api/requests';
import { toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { useUserQueryKey } from '@/app/state';

/** Returns the request shown on the screen, and functions that show the next and previous request. */
export function useCurrentPropertyRequest() {
  const { params } = useAppRoute<'UserSearchDetailsScreen'>();
  const { userSearch, userSearchId } = params ?? {};
  const lookup = useQuery({
    queryKey: useUserQueryKey(['userSearch', userSearchId]),
    queryFn: async () => {
      const response = await findSearches({ filter: { user_search_id: userSearchId } });
      return response?.searches?.[0] ?? null;
    },
    enabled: Boolean(userSearchId),
  });
  const { data: loadedRequest } = lookup;

  // The property request that the user has opened with the next or previous button. Ignored when the screen
  // gets new params, because the screen then shows the request from the params.
  const [step, setStep] = useState<{ from: typeof params; to: UserSearch }>();
  const neighbour = step && step.from === params ? step.to : undefined;
  const request = neighbour ?? (loadedRequest === undefined ? userSearch : loadedRequest);

  const userSearches = useAppSelector((state) => state.listing.userSearches);
  const position = userSearches.findIndex(({ user_search_id }) => user_search_id === request?.user_search_id);
  const stepTo = (target?: UserSearch) => target && (() => setStep({ from: params, to: target }));
  return {
    request,
    /** Loading or error state of the property request. Undefined once the property request is available. */
    lookup:
      userSearchId && loadedRequest === undefined ? toRequestState(lookup, 'page_not_loaded') : undefined,
    /** Undefined at the end of the list. */
    onNext: stepTo(userSearches[position + 1]),
    onPrevious: stepTo(userSearches[position - 1]),
  };
}

import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { findSearches, type UserSearch } from '@/app/api/requests';
import { toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { useOwnKey } from '@/app/state';

/** The request that the page shows: the one that it was opened for, until the user goes on to its neighbours. */
export function useCurrentRequest() {
  const { params } = useAppRoute<'UserSearchDetailsScreen'>();
  const { userSearch, userSearchId } = params ?? {};
  const lookup = useQuery({
    queryKey: useOwnKey(['userSearch', userSearchId]),
    queryFn: async () => {
      const answer = await findSearches({ filter: { user_search_id: userSearchId } });
      return answer?.searches?.[0] ?? null;
    },
    enabled: Boolean(userSearchId),
  });
  const { data: found } = lookup;

  // Opened again from elsewhere, the page shows what it is opened for.
  const [step, setStep] = useState<{ from: typeof params; to: UserSearch }>();
  const neighbour = step && step.from === params ? step.to : undefined;
  const request = neighbour ?? (found === undefined ? userSearch : found);

  const all = useAppSelector((state) => state.listing.userSearches);
  const position = all.findIndex(({ user_search_id }) => user_search_id === request?.user_search_id);
  const stepTo = (other?: UserSearch) => other && (() => setStep({ from: params, to: other }));
  return {
    request,
    /** As long as the request is looked up, or could not be. */
    lookup: userSearchId && found === undefined ? toRequestState(lookup, 'page_not_loaded') : undefined,
    /** Absent where the list ends. */
    onNext: stepTo(all[position + 1]),
    onPrevious: stepTo(all[position - 1]),
  };
}

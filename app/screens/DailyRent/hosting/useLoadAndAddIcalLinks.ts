import { useSubmit } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useSignedInQuery } from '@/app/state';
import type { Variables } from '@/contract/document';
import { addIcalLink, getIcalLinks } from '../operations';

export type IcalLink = Omit<Variables<'ADD_ICAL_LINK'>, 'listing_id'>;

/** Loads and adds links to a unit's calendars on other booking platforms. */
export function useLoadAndAddIcalLinks(listing_id: number) {
  const query = useSignedInQuery({
    queryKey: ['getIcalLinks', listing_id],
    queryFn: () => getIcalLinks({ listing_id }),
  });

  const adding = useSubmit(['addIcalLink', listing_id], async (link: IcalLink, onAdded: () => void) => {
    await addIcalLink({ listing_id, ...link });
    await query.refetch();
    onAdded();
  });

  return {
    request: toRequestState(query, 'calendar_links_not_loaded'),
    icalLinks: asList(query.data),
    refetchIcalLinks: query.refetch,
    addIcalLink: adding.submit,
    isAddIcalLoading: adding.isPending,
  };
}

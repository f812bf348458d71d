import { useQuery } from '@tanstack/react-query';
import { useOrder } from '@/app/components';
import { requestOf } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import type { Variables } from '@/contract/document';
import { showDialog, toast } from '@/ui-kit';
import { addIcalLink, deleteIcalLink, getIcalLinks } from '../operations';

export type IcalLink = Omit<Variables<'ADD_ICAL_LINK'>, 'listing_id'>;

/** A unit's links to the calendars of other platforms. */
export function useIcalLinks(listing_id: number) {
  const { user } = useUser();
  const query = useQuery({
    queryKey: ['getIcalLinks', listing_id, user?.user_id],
    queryFn: () => getIcalLinks({ listing_id }),
  });

  const adding = useOrder('addIcalLink', async (link: IcalLink, onAdded: () => void) => {
    const isAdded = await addIcalLink({ listing_id, ...link });
    if (!isAdded) return toast({ type: 'error', body: strings('error_something_wrong') });
    await query.refetch();
    onAdded();
  });
  const deletion = useOrder('deleteIcalLink', async (link: string) => {
    const isDeleted = await deleteIcalLink({ listing_id, link });
    if (!isDeleted) toast({ type: 'error', body: strings('error_something_wrong') });
    await query.refetch();
  });

  const onDeleteIcalLink = (link: string) =>
    showDialog({
      title: strings('delete'),
      message: strings('delete_ical_link'),
      buttons: {
        neutral: { text: strings('cancel') },
        negative: { text: strings('delete'), onPress: () => deletion.order(link) },
      },
    });

  return {
    request: requestOf(query),
    icalLinks: asList(query.data),
    addIcalLink: adding.order,
    isAddIcalLoading: adding.isPending,
    onDeleteIcalLink,
    isDeleteIcalLoading: deletion.isPending,
  };
}

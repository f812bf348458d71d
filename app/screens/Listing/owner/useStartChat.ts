import { increment } from '@/app/api/listing';
import { noop } from '@/app/core/helpers';
import { useAppDispatch } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { openChat } from '@/app/state';
import { createContactEventLoggers } from './contactEvents';

export function useStartChat({ listing, isProjectUnit }: { listing: ShownListing; isProjectUnit?: boolean }) {
  const dispatch = useAppDispatch();

  function onChat() {
    createContactEventLoggers(listing, isProjectUnit).logChat();
    increment({ id: listing.id, type: 'msgs' }).catch(noop);

    const { employee, employee_user_id, user_id } = listing;
    const peer =
      employee && employee_user_id
        ? { ...employee, user_id: employee_user_id }
        : { ...listing.user, user_id };
    dispatch(openChat({ user: peer, listing }));
  }
  return { onChat };
}

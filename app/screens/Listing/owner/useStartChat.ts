import { increment } from '@/app/api/listing';
import { noop } from '@/app/core/helpers';
import { useAppDispatch } from '@/app/core/store';
import { openChat } from '@/app/state';
import type { ShownListing } from '../types';
import { contactEvents } from './contactEvents';

export function useStartChat({ listing, isProjectUnit }: { listing: ShownListing; isProjectUnit?: boolean }) {
  const dispatch = useAppDispatch();

  function onChat() {
    contactEvents(listing, isProjectUnit).chat();
    increment({ id: listing.id, type: 'msgs' }).catch(noop);

    const { employee, employee_user_id, user_id } = listing;
    const peer =
      employee && employee_user_id
        ? { user_id: employee_user_id, name: employee.name }
        : { user_id, name: listing.user?.name };
    dispatch(openChat({ user: peer, listing }));
  }
  return { onChat };
}

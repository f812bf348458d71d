import { increment } from '@/app/api/listing';
import { noop } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { resetChat, setChatUser, setListing, useUser } from '@/app/state';
import type { ShownListing } from '../types';
import { contactEvents } from './contactEvents';

export function useStartChat({ listing, isProjectUnit }: { listing: ShownListing; isProjectUnit?: boolean }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { user } = useUser();

  function onChat() {
    contactEvents(listing, isProjectUnit).chat();
    increment({ id: listing.id, type: 'msgs' }).catch(noop);

    const { employee, employee_user_id, user_id } = listing;
    const peer =
      employee && employee_user_id
        ? { user_id: employee_user_id, name: employee.name ?? undefined }
        : { user_id, name: listing.user?.name ?? undefined };
    dispatch(resetChat());
    dispatch(setChatUser(peer));
    dispatch(setListing(listing));

    if (user) navigate('ChatScreen');
    else navigate('LoginScreen', { returnTo: 'ChatScreen' });
  }
  return { onChat };
}

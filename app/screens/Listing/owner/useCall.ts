import { getPhoneAsStringAsync, increment, incrementCalls } from '@/app/api/listing';
import { addToRecentCalls } from '@/app/api/users';
import { useListingCategory } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { callNumber, noop, openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import type { Listing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import type { ShownListing } from '../types';
import { useFollowCall } from './CallFollower';
import { PHONE_STATE } from './callTracker';
import { contactEvents } from './contactEvents';
import { useBusyListing, useIsStillShown } from './useBusyListing';
import { whatsappLink } from './whatsappLink';

export function useCall({ listing, isProjectUnit }: { listing: ShownListing; isProjectUnit?: boolean }) {
  const { id } = listing;
  const { user } = useUser();
  const { navigate } = useAppNavigation();
  const category = useListingCategory(listing.category);
  const isStillShown = useIsStillShown(id);
  const followCall = useFollowCall();
  const call = useBusyListing(id);
  const whatsapp = useBusyListing(id);
  const events = contactEvents(listing, isProjectUnit);

  async function fetchOwnerContact(forWhatsapp: boolean) {
    const contact = await getPhoneAsStringAsync({ id, whatsapp: forWhatsapp });
    if (!isStillShown()) return undefined;
    if (!contact) {
      navigate('LoginScreen', { returnToListing: listing });
      return undefined;
    }
    if (user && String(user.phone) === contact) {
      toast({ type: 'error', body: strings('error_can_not_call_yourself') });
      return undefined;
    }
    return contact;
  }

  const onCall = () =>
    call.run(async () => {
      events.initiated('call');
      const phone = await fetchOwnerContact(false);
      if (!phone) return;
      increment({ id, type: 'phone_views' }).catch(noop);
      await checkAndRequestPermission(PHONE_STATE, true);
      followCall?.(listing);
      events.started('call');
      await callNumber(phone);
      await addToRecentCalls(listing as Listing);
      await incrementCalls(id);
    });

  const onWhatsApp = () =>
    whatsapp.run(async () => {
      events.initiated('whatsapp');
      const chat = await fetchOwnerContact(true);
      if (!chat) return;
      events.started('whatsapp');
      await openUrl(whatsappLink(chat, listing, category?.[appConfig.lang]));
    });

  return { onCall, onWhatsApp, isCallLoading: call.isBusy, isWhatsAppLoading: whatsapp.isBusy };
}

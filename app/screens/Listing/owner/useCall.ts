import { getPhoneAsStringAsync, increment, incrementCalls } from '@/app/api/listing';
import { addToRecentCalls } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { useCachedCategory, useGetIsListingShown } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { callNumber, noop, openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import { MutationFailedError } from '@/app/core/request';
import type { Listing, ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { useTrackCallAndAskForRating } from './CallTrackingProvider';
import { createContactEventLoggers } from './contactEvents';
import { whatsappLink } from './whatsappLink';

const PHONE_STATE_PERMISSION = 'android.permission.READ_PHONE_STATE';

export function useCall({ listing, isProjectUnit }: { listing: ShownListing; isProjectUnit?: boolean }) {
  const { id } = listing;
  const { user } = useUser();
  const { navigate } = useAppNavigation();
  const category = useCachedCategory(listing.category);
  const isStillShown = useGetIsListingShown(id);
  const trackCall = useTrackCallAndAskForRating();
  const events = createContactEventLoggers(listing, isProjectUnit);

  async function fetchOwnerContact(forWhatsapp: boolean) {
    const contact = await getPhoneAsStringAsync({ id, whatsapp: forWhatsapp });
    if (!isStillShown()) return undefined;
    if (!contact) {
      if (user) throw new MutationFailedError(strings('error_something_wrong'));
      navigate('LoginScreen', { returnToListing: listing });
      return undefined;
    }
    if (user && String(user.phone) === contact) {
      toast({ type: 'error', body: strings('error_can_not_call_yourself') });
      return undefined;
    }
    return contact;
  }

  const call = useSubmit(['call', id], async () => {
    events.logInitiated('call');
    const phone = await fetchOwnerContact(false);
    if (!phone) return;
    increment({ id, type: 'phone_views' }).catch(noop);
    await checkAndRequestPermission(PHONE_STATE_PERMISSION, true);
    trackCall?.(listing);
    events.logStarted('call');
    await callNumber(phone);
    await addToRecentCalls(listing as Listing);
    await incrementCalls(id);
  });

  const whatsapp = useSubmit(['whatsapp', id], async () => {
    events.logInitiated('whatsapp');
    const chat = await fetchOwnerContact(true);
    if (!chat) return;
    events.logStarted('whatsapp');
    await openUrl(whatsappLink(chat, listing, category?.[appConfig.lang]));
  });

  return {
    onCall: call.submit,
    onWhatsApp: whatsapp.submit,
    isCallLoading: call.isPending,
    isWhatsAppLoading: whatsapp.isPending,
  };
}

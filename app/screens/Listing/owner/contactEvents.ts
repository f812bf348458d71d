import { logUserAction } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import type { ShownListing } from '@/app/domain';

type Method = 'call' | 'whatsapp' | 'chat';

/** Returns functions that log analytics events when the user contacts an advertiser. */
export function createContactEventLoggers(listing: ShownListing, isProjectUnit?: boolean) {
  const source = isProjectUnit ? 'project' : 'listing';
  const items = [listing];
  const item_ids = [listing.id];

  const logFirstContact = (method: Method) =>
    logAdjustEvent(
      'first_user_contact',
      { method, source, items },
      { method, source, items, item_ids: JSON.stringify(item_ids) },
    );
  const logContact = (method: Method, attributed: string = method) => {
    logUserAction('contact_user', { method, source });
    logAdjustEvent('contact_user', { method: attributed, source, items }, { item_ids });
  };

  return {
    logInitiated(method: 'call' | 'whatsapp') {
      logUserAction('contact_user', { method: `${method}_init`, source });
      logAdjustEvent('contact_user_initiate', { method, source, items }, { item_ids });
      logFirstContact(method);
    },
    logStarted: (method: 'call' | 'whatsapp') => logContact(method),
    logChat() {
      logContact('chat', listing.daily_rentable ? 'daily rental chat' : 'chat');
      logFirstContact('chat');
    },
  };
}

import { logUserAction } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import type { ShownListing } from '@/app/domain';

type Method = 'call' | 'whatsapp' | 'chat';

/** What is told about an attempt to reach an advertiser. */
export function contactEvents(listing: ShownListing, isProjectUnit?: boolean) {
  const source = isProjectUnit ? 'project' : 'listing';
  const items = [listing];
  const item_ids = [listing.id];

  const first = (method: Method) =>
    logAdjustEvent(
      'first_user_contact',
      { method, source, items },
      { method, source, items, item_ids: JSON.stringify(item_ids) },
    );
  const started = (method: Method, attributed: string = method) => {
    logUserAction('contact_user', { method, source });
    logAdjustEvent('contact_user', { method: attributed, source, items }, { item_ids });
  };

  return {
    initiated(method: 'call' | 'whatsapp') {
      logUserAction('contact_user', { method: `${method}_init`, source });
      logAdjustEvent('contact_user_initiate', { method, source, items }, { item_ids });
      first(method);
    },
    started: (method: 'call' | 'whatsapp') => started(method),
    chat() {
      started('chat', listing.daily_rentable ? 'daily rental chat' : 'chat');
      first('chat');
    },
  };
}

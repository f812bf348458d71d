import { useFetchIntercomUnreadCount } from '@/app/state';
import { TarvikBadge } from '@/ui-kit';

/** How many conversations with the support are unread. */
export function SupportBadge(place: { top: number; left: number }) {
  const { unreadCount } = useFetchIntercomUnreadCount();
  return (
    <TarvikBadge {...place} title={unreadCount} width={17} height={17} customTextStyle={{ fontSize: 12 }} />
  );
}

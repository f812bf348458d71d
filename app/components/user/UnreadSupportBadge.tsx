import { useFetchIntercomUnreadCount } from '@/app/state';
import { TarvikBadge } from '@/ui-kit';

/** Shows the number of unread conversations with support. */
export function UnreadSupportBadge(position: { top: number; left: number }) {
  const { unreadCount } = useFetchIntercomUnreadCount();
  return (
    <TarvikBadge
      {...position}
      title={unreadCount}
      width={17}
      height={17}
      customTextStyle={{ fontSize: 12 }}
    />
  );
}

import { SUPPORT_PEER_ID } from '@/app/components/chat';
import { OptionsMenuButton, useBlockOrUnblockUserEntry } from '@/app/components/user';
import { useAppSelector } from '@/app/core/store';

function Menu({ peerId }: { peerId: number }) {
  const { blockEntry, question } = useBlockOrUnblockUserEntry(peerId, true);
  return (
    <>
      <OptionsMenuButton entries={[blockEntry]} />
      {question}
    </>
  );
}

/**
 * Shows a menu for blocking the other user. Hidden for support and for user 0, who sends the app's own
 * messages: these two can't be blocked.
 */
export function ChatMenu() {
  const peerId = useAppSelector((state) => state.chat.user?.user_id);
  if (!peerId || peerId === SUPPORT_PEER_ID) return null;
  return <Menu key={peerId} peerId={peerId} />;
}

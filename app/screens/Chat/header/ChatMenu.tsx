import { SUPPORT_PEER_ID } from '@/app/components/chat';
import { OptionsSheet, useBlocking } from '@/app/components/user';
import { useAppSelector } from '@/app/core/store';

function Menu({ peerId }: { peerId: number }) {
  const { blockEntry, question } = useBlocking(peerId, true);
  return (
    <>
      <OptionsSheet entries={[blockEntry]} />
      {question}
    </>
  );
}

/** Neither the app itself nor its support can be blocked. */
export function ChatMenu() {
  const peerId = useAppSelector((state) => state.chat.user?.user_id);
  if (!peerId || peerId === SUPPORT_PEER_ID) return null;
  return <Menu key={peerId} peerId={peerId} />;
}

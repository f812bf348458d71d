import { useState } from 'react';
import { block, blocked, unBlock } from '@/app/api/users';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { ConfirmationDialog } from '@/ui-kit';
import { useSubmit } from '../useSubmit';
import type { MenuEntry } from './OptionsSheet';

/** The entry of a menu that blocks another user or lets them write again, and its question. */
export function useBlocking(userId: number, dismissable = false) {
  const [isAsking, setIsAsking] = useState(false);
  const { data: isBlocked, refetch } = useOwnQuery({
    queryKey: ['blocked', userId],
    queryFn: async () => Boolean(await blocked(userId)),
  });
  const blockOrder = useSubmit(['block', userId], async () => {
    await block(userId);
    setIsAsking(false);
    await refetch();
  });
  const unBlockOrder = useSubmit(['unBlock', userId], async () => {
    await unBlock(userId);
    await refetch();
  });

  const blockEntry: MenuEntry = isBlocked
    ? { label: 'unblock_user', action: unBlockOrder.submit }
    : { label: 'block_user', action: () => setIsAsking(true) };
  const question = (
    <ConfirmationDialog
      visible={isAsking}
      dismissable={dismissable}
      title={strings('question_notify_block')}
      neutralText={strings('cancel')}
      onNeutral={() => setIsAsking(false)}
      negativeText={strings('ok')}
      onNegative={blockOrder.submit}
    />
  );
  return { blockEntry, question };
}

import { useState } from 'react';
import { block, blocked, unBlock } from '@/app/api/users';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { ConfirmationDialog } from '@/ui-kit';
import { useSubmit } from '../useSubmit';
import type { MenuEntry } from './OptionsMenuButton';

/** Returns a menu entry that blocks or unblocks another user, and the confirmation dialog for blocking. */
export function useBlockOrUnblockUserEntry(userId: number, isDismissable = false) {
  const [isConfirming, setIsConfirming] = useState(false);
  const { data: isBlocked, refetch } = useSignedInQuery({
    queryKey: ['blocked', userId],
    queryFn: async () => Boolean(await blocked(userId)),
  });
  const blockMutation = useSubmit(['block', userId], async () => {
    await block(userId);
    setIsConfirming(false);
    await refetch();
  });
  const unblockMutation = useSubmit(['unBlock', userId], async () => {
    await unBlock(userId);
    await refetch();
  });

  const blockEntry: MenuEntry = isBlocked
    ? { label: 'unblock_user', action: unblockMutation.submit }
    : { label: 'block_user', action: () => setIsConfirming(true) };
  const question = (
    <ConfirmationDialog
      visible={isConfirming}
      dismissable={isDismissable}
      title={strings('question_notify_block')}
      neutralText={strings('cancel')}
      onNeutral={() => setIsConfirming(false)}
      negativeText={strings('ok')}
      onNegative={blockMutation.submit}
    />
  );
  return { blockEntry, question };
}

import MessageCircleQuestionMark from 'lucide-react-native/icons/message-circle-question-mark';
import { useContext } from 'react';
import { NavigationInterceptor } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { openChat } from '@/app/state';
import { strings } from '@/app/texts';
import { IgnoreFieldLock, TarvikButton } from '@/ui-kit';

/**
 * Picks one of the support accounts of a service at random, so that each account gets its share of the chats.
 */
export const pickRandomSupportUserId = (supportUserIds: readonly number[] | null | undefined) =>
  supportUserIds?.[Math.floor(Math.random() * supportUserIds.length)];

/** Shows a button that opens a chat with the given support account. */
export function SupportChatButton({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const interceptNavigation = useContext(NavigationInterceptor);

  const open = () =>
    interceptNavigation(() =>
      dispatch(openChat({ user: { user_id: id, name: strings('customer_service') } })),
    );
  return (
    <IgnoreFieldLock>
      <TarvikButton
        type="outline"
        icon={MessageCircleQuestionMark}
        title={strings('contact_us_button')}
        onPress={open}
      />
    </IgnoreFieldLock>
  );
}

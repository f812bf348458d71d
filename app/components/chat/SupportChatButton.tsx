import MessageCircleQuestionMark from 'lucide-react-native/icons/message-circle-question-mark';
import { useAppDispatch } from '@/app/core/store';
import { closeGlobalModal, openChat } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

/** One of the accounts that answer for a service, so that each gets its share. */
export const drawSupportId = (ids: readonly number[] | null | undefined) =>
  ids?.[Math.floor(Math.random() * ids.length)];

/** Opens the conversation with such an account. */
export function SupportChatButton({ id }: { id: number }) {
  const dispatch = useAppDispatch();

  const open = () => {
    dispatch(closeGlobalModal());
    // The modal's drawer has to be gone before the chat comes.
    requestAnimationFrame(() =>
      dispatch(openChat({ user: { user_id: id, name: strings('customer_service') } })),
    );
  };
  return (
    <TarvikButton
      type="outline"
      icon={MessageCircleQuestionMark}
      title={strings('contact_us_button')}
      onPress={open}
    />
  );
}

import MessageCircleQuestionMark from 'lucide-react-native/icons/message-circle-question-mark';
import { useContext } from 'react';
import { LeadOn } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { openChat } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton, Unlocked } from '@/ui-kit';

/** One of the accounts that answer for a service, so that each gets its share. */
export const drawSupportId = (ids: readonly number[] | null | undefined) =>
  ids?.[Math.floor(Math.random() * ids.length)];

/** Opens the conversation with such an account. */
export function SupportChatButton({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const leadOn = useContext(LeadOn);

  const open = () =>
    leadOn(() => dispatch(openChat({ user: { user_id: id, name: strings('customer_service') } })));
  return (
    <Unlocked>
      <TarvikButton
        type="outline"
        icon={MessageCircleQuestionMark}
        title={strings('contact_us_button')}
        onPress={open}
      />
    </Unlocked>
  );
}

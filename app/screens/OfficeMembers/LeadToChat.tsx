import { SubmitButton } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { spacing, TarvikText } from '@/ui-kit';

/** A link may have chosen any membership: only the message in the chat names whom it is about. */
export function LeadToChat({ reason }: { reason: TranslationKey }) {
  const { navigate } = useAppNavigation();
  return (
    <>
      <TarvikText containerStyle={{ flex: 1 }} customStyle={spacing.p4}>
        {strings(reason)}
      </TarvikText>
      <SubmitButton title={strings('chat')} onPress={() => navigate('ChatListScreen')} />
    </>
  );
}

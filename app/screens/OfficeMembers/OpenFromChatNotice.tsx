import { SubmitButton } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { spacing, TarvikText } from '@/ui-kit';

/**
 * Asks the user to open an office membership request from the chat instead of a link. A link contains only an
 * id, so the user couldn't see who the request is about. The chat message says who it is.
 */
export function OpenFromChatNotice({ reason }: { reason: TranslationKey }) {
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

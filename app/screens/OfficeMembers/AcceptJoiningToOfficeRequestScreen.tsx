import { ScrollView } from 'react-native';
import { AppLayout, SubmitButton, useSubmit } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikText } from '@/ui-kit';
import { OpenFromChatNotice } from './OpenFromChatNotice';
import { acceptJoiningRequest } from './operations';

const notes = [
  'joining_office_note_1',
  'joining_office_note_2',
  'joining_office_note_3',
  'joining_office_note_4',
  'joining_office_note_confirmation',
] as const;

export function AcceptJoiningToOfficeRequestScreen() {
  const { sub_user_id, request } = useAppRoute<'AcceptJoiningToOfficeRequestScreen'>().params;
  const endForm = useShowSuccessAndLeaveForm();

  const { submit, isPending } = useSubmit(['acceptJoiningRequest', sub_user_id], async () => {
    await acceptJoiningRequest({ sub_user_id }).catch((error) => {
      throw error instanceof MutationFailedError
        ? new MutationFailedError(strings('joining_office_accepted_error'))
        : error;
    });
    endForm('joining_office_accepted_confirmed');
  });

  const headerText = strings('joining_office_title');
  if (!request) {
    return (
      <AppLayout headerText={headerText}>
        <OpenFromChatNotice reason="joining_office_from_chat" />
      </AppLayout>
    );
  }
  return (
    <AppLayout headerText={headerText}>
      <ScrollView contentContainerStyle={spacing.p4}>
        <TarvikText type="subtitle-2" customStyle={spacing.mb3}>
          {request.replace(/#\S+/g, '').trim()}
        </TarvikText>
        <TarvikText type="subtitle-3" customStyle={spacing.mb3}>
          {`${strings('explanatory_points')}:`}
        </TarvikText>
        {notes.map((note) => (
          <TarvikText key={note} color={colors.GRAY_05} customStyle={spacing.mb2}>
            {`- ${strings(note)}`}
          </TarvikText>
        ))}
      </ScrollView>
      <SubmitButton title={strings('joining_office_join')} loading={isPending} onPress={submit} />
    </AppLayout>
  );
}

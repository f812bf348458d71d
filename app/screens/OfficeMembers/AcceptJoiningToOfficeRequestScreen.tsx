import { ScrollView } from 'react-native';
import { AppLayout, SubmitButton, useOrder } from '@/app/components';
import { signInFirst } from '@/app/components/auth';
import { resetToMap, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikText, toast } from '@/ui-kit';
import { acceptJoiningRequest } from './operations';

const notes = [
  'joining_office_note_1',
  'joining_office_note_2',
  'joining_office_note_3',
  'joining_office_note_4',
  'joining_office_note_confirmation',
] as const;

function AcceptJoining() {
  const { sub_user_id } = useAppRoute<'AcceptJoiningToOfficeRequestScreen'>().params;
  const isCurrentScreen = useIsCurrentScreen();

  const { order, isPending } = useOrder('acceptJoiningRequest', async () => {
    const hasJoined = await acceptJoiningRequest({ sub_user_id });
    if (!hasJoined) return toast({ type: 'error', body: strings('joining_office_accepted_error') });
    toast({ body: strings('joining_office_accepted_confirmed') });
    if (isCurrentScreen()) resetToMap();
  });

  return (
    <AppLayout headerText={strings('joining_office_title')}>
      <ScrollView contentContainerStyle={spacing.p4}>
        <TarvikText type="subtitle-3" customStyle={spacing.mb3}>
          {`${strings('explanatory_points')}:`}
        </TarvikText>
        {notes.map((note) => (
          <TarvikText key={note} color={colors.GRAY_05} customStyle={spacing.mb2}>
            {`- ${strings(note)}`}
          </TarvikText>
        ))}
      </ScrollView>
      <SubmitButton title={strings('joining_office_join')} loading={isPending} onPress={order} />
    </AppLayout>
  );
}

export const AcceptJoiningToOfficeRequestScreen = signInFirst(AcceptJoining);

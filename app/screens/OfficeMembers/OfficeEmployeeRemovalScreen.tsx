import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AppLayout, SubmitButton, useSubmit } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikRadioButton, TarvikText } from '@/ui-kit';
import { OpenFromChatNotice } from './OpenFromChatNotice';
import { remove, removeAndMoveListings } from './operations';

export function OfficeEmployeeRemovalScreen() {
  const { sub_user_id, request } = useAppRoute<'OfficeEmployeeRemovalScreen'>().params;
  const endForm = useShowSuccessAndLeaveForm();
  const [movesListings, setMovesListings] = useState(false);

  const { submit, isPending } = useSubmit(['removeMember', sub_user_id], async () => {
    await (movesListings ? removeAndMoveListings : remove)({ sub_user_id });
    endForm('office_employee_removal_success');
  });

  const frame = { headerText: strings('leave_office_request'), backgroundColor: colors.GRAY_01 };
  if (!request) {
    return (
      <AppLayout {...frame}>
        <OpenFromChatNotice reason="office_employee_remove_from_chat" />
      </AppLayout>
    );
  }
  return (
    <AppLayout {...frame}>
      <ScrollView contentContainerStyle={spacing.p4} accessibilityRole="radiogroup">
        <TarvikText type="subtitle-3" customStyle={spacing.mb3}>
          {strings('office_employee_remove_warning')}
        </TarvikText>
        <TarvikText type="subtitle-2" customStyle={spacing.mb3}>
          {request.replace(/#\S+/g, '').trim()}
        </TarvikText>
        {([false, true] as const).map((moves) => (
          <View key={String(moves)} style={spacing.my2}>
            <TarvikRadioButton
              value={movesListings === moves}
              onValueChange={() => setMovesListings(moves)}
              disabled={isPending}
            >
              {strings(moves ? 'office_employee_remove_option_2' : 'office_employee_remove_option_1')}
            </TarvikRadioButton>
          </View>
        ))}
      </ScrollView>
      <SubmitButton color="attention" title={strings('remove')} loading={isPending} onPress={submit} />
    </AppLayout>
  );
}

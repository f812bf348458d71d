import { useState } from 'react';
import { ScrollView } from 'react-native';
import { AppLayout, SubmitButton, useOrder } from '@/app/components';
import { signInFirst } from '@/app/components/auth';
import { useEndForm } from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikRadioButton, TarvikText } from '@/ui-kit';
import { remove, removeAndMoveListings } from './operations';

function OfficeEmployeeRemoval() {
  const { sub_user_id } = useAppRoute<'OfficeEmployeeRemovalScreen'>().params;
  const endForm = useEndForm();
  const [movesListings, setMovesListings] = useState(false);

  const { order, isPending } = useOrder(['removeMember', sub_user_id], async () => {
    await (movesListings ? removeAndMoveListings : remove)({ sub_user_id });
    endForm('office_employee_removal_success');
  });

  return (
    <AppLayout headerText={strings('leave_office_request')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={spacing.p4} accessibilityRole="radiogroup">
        <TarvikText type="subtitle-3" customStyle={spacing.mb3}>
          {strings('office_employee_remove_warning')}
        </TarvikText>
        {([false, true] as const).map((moves) => (
          <TarvikRadioButton
            key={String(moves)}
            value={movesListings === moves}
            onValueChange={() => setMovesListings(moves)}
            disabled={isPending}
            containerStyle={spacing.my2}
          >
            {strings(moves ? 'office_employee_remove_option_2' : 'office_employee_remove_option_1')}
          </TarvikRadioButton>
        ))}
      </ScrollView>
      <SubmitButton color="attention" title={strings('remove')} loading={isPending} onPress={order} />
    </AppLayout>
  );
}

export const OfficeEmployeeRemovalScreen = signInFirst(OfficeEmployeeRemoval);

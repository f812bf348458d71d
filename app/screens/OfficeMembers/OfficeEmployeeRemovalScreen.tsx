import { useState } from 'react';
import { ScrollView } from 'react-native';
import { AppLayout, SubmitButton, useOrder } from '@/app/components';
import { signInFirst } from '@/app/components/auth';
import { resetToMap, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikRadioButton, TarvikText, toast } from '@/ui-kit';
import { remove, removeAndMoveListings } from './operations';

function OfficeEmployeeRemoval() {
  const { sub_user_id } = useAppRoute<'OfficeEmployeeRemovalScreen'>().params;
  const isCurrentScreen = useIsCurrentScreen();
  const [movesListings, setMovesListings] = useState(false);

  const [key, send] = movesListings
    ? (['removeAndMoveListings', removeAndMoveListings] as const)
    : (['remove', remove] as const);
  const { order, isPending } = useOrder(key, async () => {
    // A missing answer is no refusal here.
    if ((await send({ sub_user_id })) === false) {
      return toast({ type: 'error', body: strings('unknown_error') });
    }
    toast({ body: strings('office_employee_removal_success') });
    if (isCurrentScreen()) resetToMap();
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

import { transactionTypes } from '@/app/api/payments';
import { FormAmountInput, FormScreen, useForm } from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikText } from '@/ui-kit';

/** Minimum amount that users can add to their wallet, in riyals. */
const MIN_AMOUNT = 10;

const getAmountError = (amount = 0) => amount < MIN_AMOUNT && strings('points_min_error');

export function AddWalletBalanceScreen() {
  const { goBack, navigate } = useAppNavigation();
  const form = useForm({
    key: 'addWalletBalance',
    mode: 'onChange',
    defaultValues: { amount: MIN_AMOUNT as number | undefined },
    submit: ({ amount }) =>
      navigate('PaymentMethodScreen', {
        pkg: { name: 'points', type_id: transactionTypes.walletTopUp, value: amount },
        showWireTransfer: false,
        onSuccess: goBack,
      }),
  });

  return (
    <FormScreen form={form} title={strings('topup')} disabled={Boolean(form.formState.errors.amount)}>
      <FormAmountInput
        form={form}
        name="amount"
        title={strings('building_calculator_surface_area')}
        valueLabel={strings('sar')}
        keyboardType="decimal-pad"
        check={getAmountError}
      />
      <TarvikText type="body-3" color={colors.GRAY_05} containerStyle={spacing.mt3}>
        {strings('points_usage_info')}
      </TarvikText>
    </FormScreen>
  );
}

import { FormAmountInput, FormScreen, useForm } from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { ApplicationListing } from './ApplicationListing';
import { createRentNowPayLaterApplication } from './operations';

export function RNPLApplicationFormScreen() {
  const { listing } = useAppRoute<'RNPLApplicationFormScreen'>().params;
  const { navigate } = useAppNavigation();
  const form = useForm({
    key: ['createRentNowPayLaterApplication', listing.id],
    defaultValues: {
      income: undefined as number | undefined,
      commitments: undefined as number | undefined,
    },
    submit: async ({ income = 0, commitments = 0 }) => {
      const detail = await createRentNowPayLaterApplication({
        listing_id: listing.id,
        data: { tenant_monthly_income: income, tenant_total_obligations: commitments },
      });
      navigate('RNPLApplicationDetailScreen', { listing, detail });
    },
  });

  const isEmpty = form.watch(['income', 'commitments']).includes(undefined);
  const amount = {
    form,
    valueLabel: strings('sar'),
    placeholder: strings('enter_here'),
    textAlign: 'right',
  } as const;
  return (
    <FormScreen
      form={form}
      title={strings('financial_capability')}
      submitTitle={strings('calculate')}
      disabled={isEmpty}
      backgroundColor={colors.GRAY_01}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <ApplicationListing listing={listing} />
      <FormAmountInput {...amount} name="income" title={strings('monthly_income')} />
      <FormAmountInput {...amount} name="commitments" title={strings('total_commitments')} />
      <TarvikText type="body-3" color={colors.GRAY_05}>
        {strings('rnpl_form_caption')}
      </TarvikText>
    </FormScreen>
  );
}

import { createGenericLoan } from '@/app/api/loans';
import { useVerifiedIdentity } from '@/app/components/auth/identity';
import {
  FormAmountInput,
  FormButtonsGroup,
  FormCheckbox,
  FormDropdown,
  FormField,
  FormScreen,
  FormTextInput,
  getEmailError,
  required,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { formContentStyle } from '../formContentStyle';
import { getSalaryError } from '../getSalaryError';
import { ObligationsInput } from './ObligationsInput';
import type { Obligation } from './obligations';
import { isOfficer, type MilitaryRank, militaryRanks } from './ranks';

interface FinancingValues {
  supported: boolean;
  email: string;
  salary?: number;
  obligation_details: Obligation[];
  employer_sector?: 'GOVERNMENT' | 'PRIVATE' | 'MILITARY' | 'RETIRED';
  military_rank?: MilitaryRank;
  is_pilot: boolean;
  hasAgreed: boolean;
}

export function GenericLoanCalculatorScreen() {
  const { listing } = useAppRoute<'GenericLoanCalculatorScreen'>().params;
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const { data: identity } = useVerifiedIdentity();

  const form = useForm<FinancingValues>({
    key: ['createGenericLoan', listing.id],
    defaultValues: {
      supported: true,
      email: '',
      salary: undefined,
      obligation_details: [],
      employer_sector: undefined,
      military_rank: undefined,
      is_pilot: false,
      hasAgreed: true,
    },
    submit: async ({ hasAgreed: _, salary = 0, employer_sector = '', ...values }) => {
      const data = {
        ...values,
        salary,
        employer_sector,
        listing_id: listing.id,
        national_id: identity?.id ?? '',
        name: identity?.full_name ?? '',
        birth_date: identity?.date_of_birth ?? '',
        fc: 0,
      };
      await createGenericLoan({ data });
      endForm('loan_submit_success', goBack);
    },
  });

  const [sector, rank, hasAgreed] = form.watch(['employer_sector', 'military_rank', 'hasAgreed']);
  const isMilitary = sector === 'MILITARY';
  const yesOrNo = [
    { label: strings('yes'), value: true },
    { label: strings('no'), value: false },
  ];
  return (
    <FormScreen
      form={form}
      title={strings('request_loan')}
      submitTitle={strings('submit')}
      disabled={!hasAgreed}
      contentContainerStyle={formContentStyle}
    >
      <FormButtonsGroup
        form={form}
        name="supported"
        title={strings('loan_is_supported_by_moh')}
        items={yesOrNo}
      />
      <FormTextInput
        form={form}
        name="email"
        title={strings('email')}
        placeholder={strings('email')}
        keyboardType="email-address"
        autoCapitalize="none"
        check={[required, getEmailError]}
      />
      <FormAmountInput
        form={form}
        name="salary"
        title={strings('salary')}
        placeholder={strings('salary')}
        valueLabel={strings('sar')}
        check={[required, getSalaryError]}
      />
      <FormField form={form} name="obligation_details">
        {({ value, setFieldValue }) => <ObligationsInput value={value} onChange={setFieldValue} />}
      </FormField>
      <FormButtonsGroup
        form={form}
        name="employer_sector"
        title={strings('loan_job_type')}
        items={[
          { label: strings('government'), value: 'GOVERNMENT' },
          { label: strings('private_sector'), value: 'PRIVATE' },
          { label: strings('military'), value: 'MILITARY' },
          { label: strings('retiree'), value: 'RETIRED' },
        ]}
        check={required}
      />
      <FormDropdown
        form={form}
        name="military_rank"
        title={strings('job_military_rank')}
        items={militaryRanks.map((value) => ({ value, label: strings(`milrank_${value}`) }))}
        check={required}
        hidden={!isMilitary}
      />
      <FormButtonsGroup
        form={form}
        name="is_pilot"
        title={strings('is_pilot')}
        items={yesOrNo}
        hidden={!isMilitary || !isOfficer(rank)}
      />
      <FormCheckbox form={form} name="hasAgreed">
        {strings('alrajhi_agreement')}
      </FormCheckbox>
    </FormScreen>
  );
}

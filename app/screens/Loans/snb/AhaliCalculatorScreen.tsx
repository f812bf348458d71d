import { useEffect } from 'react';
import { alahliCalculator } from '@/app/api/loans';
import {
  FormAmountInput,
  FormButtonsGroup,
  FormCheckbox,
  FormDatePicker,
  FormDropdown,
  FormScreen,
  required,
  useForm,
} from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { BankLogo } from '../BankLogo';
import { formContentStyle } from '../formContentStyle';
import { type CalculatorValues, toCalculatorInput } from './calculation';
import { jobs, ranks } from './jobs';

const MAX_SALARY = 200_000;
const MAX_MONTHS = 60;

const createMaximumCheck = (max: number, formattedMax: string) => (amount?: number) =>
  amount !== undefined && amount > max && strings('error_less_than_number', { value: formattedMax });

export function AhaliCalculatorScreen() {
  const { navigate } = useAppNavigation();
  const form = useForm<CalculatorValues>({
    key: 'alahliCalculator',
    defaultValues: {
      deserve_loan: false,
      birth_date: undefined,
      salary: undefined,
      monthly_obligations: undefined,
      job: 'CIVILIAN',
      rank: 'CORPORAL',
      have_loan: false,
      monthly_installment: undefined,
      loan_months: undefined,
      hasAgreed: true,
    },
    submit: async (values) => {
      const input = { data: toCalculatorInput(values) };
      const result = await alahliCalculator(input);
      if (!result) throw new MutationFailedError(strings('error_something_wrong'));
      navigate('AhaliCalculatorResult', { result, input });
    },
  });

  const [job, hasLoan, hasAgreed] = form.watch(['job', 'have_loan', 'hasAgreed']);
  const { scrollViewRef } = form.fieldRegistry;
  useEffect(() => {
    if (!hasLoan) return;
    // Waits until the new fields are in place.
    const timer = setTimeout(() => scrollViewRef.current?.scrollToEnd(), 100);
    return () => clearTimeout(timer);
  }, [hasLoan, scrollViewRef]);

  const yesOrNo = [
    { label: strings('yes'), value: true },
    { label: strings('no'), value: false },
  ];
  const amount = { form, valueLabel: strings('sar') };
  return (
    <FormScreen
      form={form}
      title={strings('SNB')}
      submitTitle={strings('calculate_button')}
      disabled={!hasAgreed}
      contentContainerStyle={formContentStyle}
    >
      <BankLogo name="SNB" />
      <FormButtonsGroup form={form} name="deserve_loan" title={strings('redf_qualified')} items={yesOrNo} />
      <FormDatePicker
        form={form}
        name="birth_date"
        title={strings('birth_date')}
        placeholder={strings('birth_date')}
        showHijriOption
        check={required}
      />
      <FormAmountInput
        {...amount}
        name="salary"
        title={strings('salary')}
        placeholder={strings('salary')}
        check={[required, createMaximumCheck(MAX_SALARY, '200.000')]}
      />
      <FormAmountInput
        {...amount}
        name="monthly_obligations"
        title={strings('obligation')}
        placeholder={strings('obligation')}
        check={required}
      />
      <FormButtonsGroup
        form={form}
        name="job"
        title={strings('job')}
        items={jobs.map(({ code, label }) => ({ value: code, label: strings(label) }))}
      />
      <FormDropdown
        form={form}
        name="rank"
        title={strings('job_military_rank')}
        items={ranks.map(({ code, label }) => ({ value: code, label: strings(label) }))}
        hidden={job !== 'MILITARY'}
      />
      <FormButtonsGroup
        form={form}
        name="have_loan"
        title={strings('personal_loan_question')}
        items={yesOrNo}
      />
      <FormAmountInput
        {...amount}
        name="monthly_installment"
        title={strings('personal_loan_installment')}
        placeholder={strings('personal_loan_installment')}
        check={required}
        hidden={!hasLoan}
      />
      <FormAmountInput
        form={form}
        name="loan_months"
        title={strings('personal_loan_months')}
        placeholder={strings('personal_loan_months')}
        check={[required, createMaximumCheck(MAX_MONTHS, String(MAX_MONTHS))]}
        hidden={!hasLoan}
      />
      <FormCheckbox form={form} name="hasAgreed">
        {strings('alrajhi_agreement')}
      </FormCheckbox>
    </FormScreen>
  );
}

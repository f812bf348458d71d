import { AppLayout } from '@/app/components';
import { FormButtonsGroup, FormCheckbox, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { getSalaryError } from '../getSalaryError';
import { useSendLoanRequest } from '../useSendLoanRequest';
import {
  LoanAmountInput,
  LoanCategoryDropdown,
  LoanCityDropdown,
  LoanIdNumberInput,
  LoanPhoneInput,
  LoanTextInput,
} from './fields';
import { LoanFormLayout } from './LoanFormLayout';
import { useLoanForm } from './useLoanForm';

export function AlrajhiCalculatorScreen() {
  const sendLoan = useSendLoanRequest('alrajhi');
  const form = useLoanForm('alrajhi', ({ name, phone, info, employer, employer_sector, ...loan }) =>
    sendLoan({
      name,
      phone,
      info,
      employer,
      employer_sector,
      salary: loan.salary,
      category: loan.category,
      value: loan.value,
      city: loan.city,
      allow_third_party: true,
    }),
  );
  return (
    <AppLayout headerText={strings('alrajhi')}>
      <LoanFormLayout form={form} bank="alrajhi">
        <LoanTextInput form={form} name="name" />
        <LoanPhoneInput form={form} />
        <LoanIdNumberInput form={form} />
        <LoanAmountInput form={form} name="salary" valueLabel={strings('sar')} check={getSalaryError} />
        <LoanTextInput form={form} name="employer" />
        <FormButtonsGroup
          form={form}
          name="employer_sector"
          title={strings('loan_job_type')}
          items={[
            { label: strings('government'), value: 'GOVERNMENT' },
            { label: strings('semi_gov'), value: 'SEMI_GOV' },
            { label: strings('private_sector'), value: 'PRIVATE' },
          ]}
          check={required}
        />
        <LoanCategoryDropdown form={form} ids={[2, 3, 6]} />
        <LoanAmountInput form={form} name="value" valueLabel={strings('sar')} />
        <LoanCityDropdown form={form} />
        <FormCheckbox form={form} name="hasAgreed">
          {strings('alrajhi_agreement')}
        </FormCheckbox>
      </LoanFormLayout>
    </AppLayout>
  );
}

import { AppLayout } from '@/app/components';
import { FormButtonsGroup, FormCheckbox, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { enoughSalary } from '../checks';
import { useSendLoan } from '../useSendLoan';
import { LoanAmount, LoanCategory, LoanCity, LoanIdentity, LoanPhone, LoanText } from './fields';
import { LoanPage } from './LoanPage';
import { useLoanForm } from './useLoanForm';

export function AlrajhiCalculatorScreen() {
  const sendLoan = useSendLoan('alrajhi');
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
      <LoanPage form={form} bank="alrajhi">
        <LoanText form={form} name="name" />
        <LoanPhone form={form} />
        <LoanIdentity form={form} />
        <LoanAmount form={form} name="salary" valueLabel={strings('sar')} check={enoughSalary} />
        <LoanText form={form} name="employer" />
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
        <LoanCategory form={form} ids={[2, 3, 6]} />
        <LoanAmount form={form} name="value" valueLabel={strings('sar')} />
        <LoanCity form={form} />
        <FormCheckbox form={form} name="hasAgreed">
          {strings('alrajhi_agreement')}
        </FormCheckbox>
      </LoanPage>
    </AppLayout>
  );
}

import { FormButtonsGroup, FormCheckbox, FormDatePicker, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { ageOf } from '../ageOf';
import { enoughSalary } from '../checks';
import { useSendLoan } from '../useSendLoan';
import { LoanAmount, LoanCategory, LoanCity, LoanIdentity, LoanPhone, LoanText, LoanTime } from './fields';
import { LoanPage } from './LoanPage';
import { useLoanForm } from './useLoanForm';

const AGES = { youngest: 21, oldest: 70 };

function fittingAge(birthDate?: number) {
  if (birthDate === undefined) return false;
  const age = ageOf(birthDate);
  return (age < AGES.youngest || age > AGES.oldest) && strings('error_invalid_birth_date');
}

export function AljaziraCalculator() {
  const sendLoan = useSendLoan('aljazira');
  const form = useLoanForm('aljazira', ({ name, phone, info, birth_date = 0, ...loan }) =>
    sendLoan({
      name,
      phone,
      info,
      birth_date,
      age: ageOf(birth_date),
      salary: loan.salary,
      salary_bank: loan.salary_bank,
      category: loan.category,
      value: loan.value,
      city: loan.city,
      preferable_time: strings(loan.preferable_time),
      job: 1,
      down_payment: 0,
      allow_third_party: true,
    }),
  );
  return (
    <LoanPage form={form} bank="aljazira">
      <LoanText form={form} name="name" />
      <LoanPhone form={form} />
      <FormDatePicker
        form={form}
        name="birth_date"
        title={strings('birth_date')}
        placeholder={strings('birth_date')}
        showHijriOption
        check={[required, fittingAge]}
      />
      <LoanIdentity form={form} />
      <LoanAmount form={form} name="salary" valueLabel={strings('sar')} check={enoughSalary} />
      <FormButtonsGroup
        form={form}
        name="isSupported"
        title={strings('loan_is_supported_by_moh')}
        items={[
          { label: strings('yes'), value: true },
          { label: strings('no'), value: false },
        ]}
      />
      <LoanCategory form={form} ids={[3, 6, 7, 2]} />
      <LoanAmount form={form} name="value" valueLabel={strings('sar')} />
      <LoanCity form={form} />
      <LoanTime form={form} />
      <LoanText form={form} name="salary_bank" />
      <FormCheckbox form={form} name="hasAgreed">
        {strings('alrajhi_agreement')}
      </FormCheckbox>
    </LoanPage>
  );
}

import { FormButtonsGroup, FormCheckbox, FormDatePicker, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { calculateAge } from '../calculateAge';
import { getSalaryError } from '../getSalaryError';
import { useSendLoanRequest } from '../useSendLoanRequest';
import {
  LoanAmountInput,
  LoanCategoryDropdown,
  LoanCityDropdown,
  LoanContactTimeButtons,
  LoanIdNumberInput,
  LoanPhoneInput,
  LoanTextInput,
} from './fields';
import { LoanFormLayout } from './LoanFormLayout';
import { useLoanForm } from './useLoanForm';

const AGES = { youngest: 21, oldest: 70 };

function getAgeError(birthDate?: number) {
  if (birthDate === undefined) return false;
  const age = calculateAge(birthDate);
  return (age < AGES.youngest || age > AGES.oldest) && strings('error_invalid_birth_date');
}

export function AljaziraCalculator() {
  const sendLoan = useSendLoanRequest('aljazira');
  const form = useLoanForm('aljazira', ({ name, phone, info, birth_date = 0, ...loan }) =>
    sendLoan({
      name,
      phone,
      info,
      birth_date,
      age: calculateAge(birth_date),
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
    <LoanFormLayout form={form} bank="aljazira">
      <LoanTextInput form={form} name="name" />
      <LoanPhoneInput form={form} />
      <FormDatePicker
        form={form}
        name="birth_date"
        title={strings('birth_date')}
        placeholder={strings('birth_date')}
        showHijriOption
        check={[required, getAgeError]}
      />
      <LoanIdNumberInput form={form} />
      <LoanAmountInput form={form} name="salary" valueLabel={strings('sar')} check={getSalaryError} />
      <FormButtonsGroup
        form={form}
        name="isSupported"
        title={strings('loan_is_supported_by_moh')}
        items={[
          { label: strings('yes'), value: true },
          { label: strings('no'), value: false },
        ]}
      />
      <LoanCategoryDropdown form={form} ids={[3, 6, 7, 2]} />
      <LoanAmountInput form={form} name="value" valueLabel={strings('sar')} />
      <LoanCityDropdown form={form} />
      <LoanContactTimeButtons form={form} />
      <LoanTextInput form={form} name="salary_bank" />
      <FormCheckbox form={form} name="hasAgreed">
        {strings('alrajhi_agreement')}
      </FormCheckbox>
    </LoanFormLayout>
  );
}

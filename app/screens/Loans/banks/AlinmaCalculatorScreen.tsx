import { AppLayout, useSubmit } from '@/app/components';
import { getNationalIdError } from '@/app/components/form';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { getLoanMutationKey, useSendLoanRequest } from '../useSendLoanRequest';
import {
  LoanAmountInput,
  LoanCityDropdown,
  LoanContactTimeButtons,
  LoanIdNumberInput,
  LoanPhoneInput,
  LoanTextInput,
} from './fields';
import { LoanFormLayout } from './LoanFormLayout';
import { type LoanValues, useLoanForm } from './useLoanForm';

export function AlinmaCalculatorScreen() {
  const sendLoan = useSendLoanRequest('alinma');
  const { submit, isSending } = useSubmit(
    getLoanMutationKey('alinma'),
    (loan: LoanValues, allow_third_party: boolean) =>
      sendLoan({
        name: loan.name,
        phone: loan.phone,
        info: loan.info,
        age: loan.age,
        employer: loan.employer,
        salary: loan.salary,
        salary_bank: loan.salary_bank,
        value: loan.value,
        city: loan.city,
        preferable_time: strings(loan.preferable_time),
        category: 0,
        job: 1,
        down_payment: 0,
        allow_third_party,
      }),
  );
  const confirmThirdParties = (loan: LoanValues) =>
    showDialog({
      message: strings('allow_third_party_loan'),
      buttons: {
        neutral: { text: strings('no'), onPress: () => submit(loan, false) },
        positive: { text: strings('yes'), onPress: () => submit(loan, true) },
      },
      cancelable: false,
    });
  const form = { ...useLoanForm('alinma', confirmThirdParties, { asksName: true }), isSending };
  return (
    <AppLayout headerText={strings('alinma')}>
      <LoanFormLayout form={form} bank="alinma">
        <LoanTextInput form={form} name="name" />
        <LoanIdNumberInput form={form} check={getNationalIdError} />
        <LoanPhoneInput form={form} />
        <LoanCityDropdown form={form} />
        <LoanContactTimeButtons form={form} />
        <LoanAmountInput form={form} name="age" />
        <LoanTextInput form={form} name="employer" />
        <LoanAmountInput form={form} name="salary" />
        <LoanAmountInput form={form} name="value" />
        <LoanTextInput form={form} name="salary_bank" />
      </LoanFormLayout>
    </AppLayout>
  );
}

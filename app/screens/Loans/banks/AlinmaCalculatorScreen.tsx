import { AppLayout, useSubmit } from '@/app/components';
import { nationalId } from '@/app/components/form';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { loanKey, useSendLoan } from '../useSendLoan';
import { LoanAmount, LoanCity, LoanIdentity, LoanPhone, LoanText, LoanTime } from './fields';
import { LoanPage } from './LoanPage';
import { type LoanValues, useLoanForm } from './useLoanForm';

export function AlinmaCalculatorScreen() {
  const sendLoan = useSendLoan('alinma');
  const { submit, isSending } = useSubmit(loanKey('alinma'), (loan: LoanValues, allow_third_party: boolean) =>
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
  const askForPartners = (loan: LoanValues) =>
    showDialog({
      message: strings('allow_third_party_loan'),
      buttons: {
        neutral: { text: strings('no'), onPress: () => submit(loan, false) },
        positive: { text: strings('yes'), onPress: () => submit(loan, true) },
      },
      cancelable: false,
    });
  const form = { ...useLoanForm('alinma', askForPartners, { asksName: true }), isSending };
  return (
    <AppLayout headerText={strings('alinma')}>
      <LoanPage form={form} bank="alinma">
        <LoanText form={form} name="name" />
        <LoanIdentity form={form} check={nationalId} />
        <LoanPhone form={form} />
        <LoanCity form={form} />
        <LoanTime form={form} />
        <LoanAmount form={form} name="age" />
        <LoanText form={form} name="employer" />
        <LoanAmount form={form} name="salary" />
        <LoanAmount form={form} name="value" />
        <LoanText form={form} name="salary_bank" />
      </LoanPage>
    </AppLayout>
  );
}

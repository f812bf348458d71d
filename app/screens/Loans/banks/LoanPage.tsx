import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { bankCitiesQuery } from '@/app/api/loans';
import { FormPage } from '@/app/components/form';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { BankLogo } from '../BankLogo';
import { page } from '../page';
import type { Bank } from '../useSendLoan';
import type { LoanFormProps } from './useLoanForm';

interface LoanPageProps extends LoanFormProps {
  bank: Exclude<Bank, 'snb'>;
  children: ReactNode;
}

export function LoanPage({ form, bank, children }: LoanPageProps) {
  const { isLoading, errorUpdateCount } = useQuery(bankCitiesQuery);
  // A form that has been seen stays, whatever is loaded anew.
  if (isLoading && !errorUpdateCount) return <Loader overlay />;
  return (
    <FormPage
      form={form}
      submitTitle={strings('submit')}
      disabled={!form.watch('hasAgreed')}
      contentContainerStyle={page}
    >
      <BankLogo name={bank} />
      {children}
    </FormPage>
  );
}

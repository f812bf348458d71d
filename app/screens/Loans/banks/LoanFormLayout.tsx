import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { bankCitiesQuery } from '@/app/api/loans';
import { FormPage } from '@/app/components/form';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { BankLogo } from '../BankLogo';
import { formContentStyle } from '../formContentStyle';
import type { Bank } from '../useSendLoanRequest';
import type { LoanFormProps } from './useLoanForm';

interface LoanFormLayoutProps extends LoanFormProps {
  bank: Exclude<Bank, 'snb'>;
  children: ReactNode;
}

export function LoanFormLayout({ form, bank, children }: LoanFormLayoutProps) {
  const { isLoading, errorUpdateCount } = useQuery(bankCitiesQuery);
  // Shows a loader only while the cities load for the first time. On a retry, the form stays visible.
  if (isLoading && !errorUpdateCount) return <Loader overlay />;
  return (
    <FormPage
      form={form}
      submitTitle={strings('submit')}
      disabled={!form.watch('hasAgreed')}
      contentContainerStyle={formContentStyle}
    >
      <BankLogo name={bank} />
      {children}
    </FormPage>
  );
}

import { type Form, useForm } from '@/app/components/form';
import { useUser } from '@/app/state';
import { type Bank, getLoanMutationKey } from '../useSendLoanRequest';

/** Values of the loan forms of all banks. Each bank uses only some of them. */
export interface LoanValues {
  name: string;
  phone: string;
  /** The applicant's national ID number. */
  info: string;
  birth_date?: number;
  age?: number;
  salary?: number;
  salary_bank: string;
  employer: string;
  employer_sector?: 'GOVERNMENT' | 'SEMI_GOV' | 'PRIVATE';
  isSupported: boolean;
  category?: number;
  value?: number;
  city?: number;
  preferable_time: 'morning' | 'evening';
  hasAgreed: boolean;
}

export interface LoanFormProps {
  form: Form<LoanValues>;
}

export function useLoanForm(bank: Bank, submit: (values: LoanValues) => unknown, { asksName = false } = {}) {
  const { user } = useUser();
  return useForm<LoanValues>({
    key: getLoanMutationKey(bank),
    defaultValues: {
      name: '',
      phone: '',
      info: '',
      birth_date: undefined,
      age: undefined,
      salary: undefined,
      salary_bank: '',
      employer: '',
      employer_sector: undefined,
      isSupported: true,
      category: undefined,
      value: undefined,
      city: undefined,
      preferable_time: 'morning',
      hasAgreed: true,
    },
    stored: { name: asksName ? '' : user?.name, phone: user?.phone?.toString() },
    submit,
  });
}

import type { AlahliLoanInput } from '@/app/api/loans';
import type { Job, Rank } from './jobs';

export interface CalculatorValues {
  deserve_loan: boolean;
  birth_date?: number;
  salary?: number;
  monthly_obligations?: number;
  job: Job;
  rank: Rank;
  have_loan: boolean;
  monthly_installment?: number;
  loan_months?: number;
  hasAgreed: boolean;
}

/** Converts the calculator's form values to the bank's format, which has amounts as strings. */
export const toCalculatorInput = (values: CalculatorValues): AlahliLoanInput => ({
  type: values.deserve_loan ? 'REDF' : 'STANDARD',
  birth_date: values.birth_date ?? 0,
  job: values.job,
  job_military_rank: values.rank,
  salary: String(values.salary),
  personal_financing_installment_amount: values.monthly_installment?.toString(),
  personal_financing_installment_months: values.loan_months?.toString(),
  monthly_obligations: String(values.monthly_obligations),
});

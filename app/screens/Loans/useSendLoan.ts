import { createLoan, type Loan } from '@/app/api/loans';
import { useEndForm } from '@/app/components/form';
import type { RouteName } from '@/app/core/navigation';

/** As the server numbers them. */
export const banks = { snb: 5, alinma: 11, aljazira: 12, alrajhi: 13 } as const;

export type Bank = keyof typeof banks;

/** One request at a time for each bank. */
export const loanKey = (bank: Bank) => ['createLoan', bank] as const;

/** Asks a bank for a loan and leaves the pages on which that was done: the calling one alone unless they are named. */
export function useSendLoan(bank: Bank, pages?: readonly RouteName[]) {
  const endForm = useEndForm(pages);
  return async (loan: Loan) => {
    const number = banks[bank];
    await createLoan({ loan: { ...loan, bank: number, source: number } });
    endForm('loan_submit_success');
  };
}

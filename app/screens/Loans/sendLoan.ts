import { createLoan, type Loan } from '@/app/api/loans';
import { endForm } from '@/app/components/form';
import type { RouteName } from '@/app/core/navigation';

/** As the server numbers them. */
export const banks = { snb: 5, alinma: 11, aljazira: 12, alrajhi: 13 } as const;

/** Asks a bank for a loan and leaves the pages on which that was done. */
export async function sendLoan(bank: keyof typeof banks, loan: Loan, pages: readonly RouteName[]) {
  const number = banks[bank];
  endForm(
    await createLoan({ loan: { ...loan, bank: number, source: number } }),
    'loan_submit_success',
    pages,
  );
}

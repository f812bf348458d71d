import { createLoan, type Loan } from '@/app/api/loans';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import type { RouteName } from '@/app/core/navigation';

/** Ids of the banks on the server. */
export const banks = { snb: 5, alinma: 11, aljazira: 12, alrajhi: 13 } as const;

export type Bank = keyof typeof banks;

/** Returns the key of a bank's loan request. Only one request per key can be in progress. */
export const getLoanMutationKey = (bank: Bank) => ['createLoan', bank] as const;

/**
 * Returns a function that sends a loan request to a bank and then closes the screens of the form. Without
 * `formScreens`, only the current screen closes.
 */
export function useSendLoanRequest(bank: Bank, formScreens?: readonly RouteName[]) {
  const endForm = useShowSuccessAndLeaveForm(formScreens);
  return async (loan: Loan) => {
    const bankId = banks[bank];
    await createLoan({ loan: { ...loan, bank: bankId, source: bankId } });
    endForm('loan_submit_success');
  };
}

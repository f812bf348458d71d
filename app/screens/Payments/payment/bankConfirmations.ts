import { useSyncExternalStore } from 'react';
import { resolveOnSessionChange } from '@/app/core/session';
import type { PaymentOutcome } from '../gateway/getPaymentOutcome';

/** A payment that waits for the user to confirm on the bank's page. */
export interface BankConfirmation {
  paymentKey: string;
  attemptId: string;
  url: string;
  /** In riyals. */
  amount: number;
  isShown: boolean;
  /** Ends the wait for the bank. Called without an outcome if the user gives up or the result is unknown. */
  end: (outcome?: PaymentOutcome) => void;
}

let confirmations: readonly BankConfirmation[] = [];
const listeners = new Set<() => void>();

function setConfirmations(next: readonly BankConfirmation[]) {
  confirmations = next;
  for (const notifyListener of [...listeners]) notifyListener();
}

function subscribe(onChange: () => void) {
  listeners.add(onChange);
  return () => {
    listeners.delete(onChange);
  };
}

export const getPaymentsToConfirmOnBankPage = () => confirmations;
export const usePaymentsToConfirmOnBankPage = () =>
  useSyncExternalStore(subscribe, getPaymentsToConfirmOnBankPage);

/** Shows the bank page of one payment and hides all others. Without a key, hides all bank pages. */
export const setVisibleBankPage = (paymentKey?: string) =>
  setConfirmations(
    confirmations.map((confirmation) => ({
      ...confirmation,
      isShown: confirmation.paymentKey === paymentKey,
    })),
  );

/**
 * Loads the bank's web page in the background. Call `setVisibleBankPage` to show the page. Resolves
 * with the outcome of the payment, or with undefined if the user gives up or the result is unknown.
 */
export function loadBankPageAndWaitForOutcome(
  request: Omit<BankConfirmation, 'isShown' | 'end'>,
): Promise<PaymentOutcome | undefined> {
  const result = new Promise<PaymentOutcome | undefined>((end) => {
    setConfirmations([...confirmations, { ...request, isShown: false, end }]);
  });
  // Removes the bank page when the payment has ended, or when the user signs in or out.
  resolveOnSessionChange(result).then(() =>
    setConfirmations(confirmations.filter((confirmation) => confirmation.url !== request.url)),
  );
  return result;
}

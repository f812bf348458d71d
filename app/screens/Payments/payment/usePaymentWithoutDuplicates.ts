import { hashKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { noop } from '@/app/core/helpers';
import { useAppNavigation, useGetIsCurrentScreen } from '@/app/core/navigation';
import { invalidateAllQueries } from '@/app/core/queryClient';
import { hasUserMessage, showErrorToast } from '@/app/core/request';
import { formatRiyals } from '@/app/domain';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { getPurchaseKey, mustWarnBeforeEveryPurchase, type PaymentPayload } from '../paymentDetails';
import type { PaymentCallbacks } from '../routes';
import {
  loadBankPageAndWaitForOutcome,
  setVisibleBankPage,
  usePaymentsToConfirmOnBankPage,
} from './bankConfirmations';
import { buildRepeatPaymentWarning } from './buildRepeatPaymentWarning';
import { confirmRetry } from './confirmRetry';
import {
  countChargesSentFor,
  createPaymentAttemptId,
  getPendingCharges,
  getUnresolvedPaymentAttempts,
  getUnresolvedPaymentAttemptsFor,
  isRecentPaymentAttempt,
  removeResolvedPaymentAttempt,
  setPaymentAttemptsUnresolved,
  toSamePurchaseWarningKey,
} from './unresolvedPaymentAttempts';

interface OpenCheckout {
  /** Identifies the purchase and its price. */
  paymentKey: string;
  isCurrentScreen: () => boolean;
  showPaid: () => void;
}

// All open screens that use `usePaymentWithoutDuplicates`. After a payment, every screen with the same
// `paymentKey` shows the purchase as paid.
const openCheckouts = new Set<OpenCheckout>();

/**
 * Pays for one purchase and prevents double charges: asks the user first if an earlier attempt may have
 * succeeded. Run `pay` in `useSubmit` or `useForm` with the key `submitKey`. Then every screen for the same
 * purchase shows the payment as pending until the bank has answered.
 */
export function usePaymentWithoutDuplicates(
  payload: PaymentPayload,
  price: number,
  { wasPaid, onPaid, onSuccess }: PaymentCallbacks,
) {
  const purchaseKey = getPurchaseKey(payload);
  // `wasPaid` is passed only for purchases that can be made once, such as a stay. Leave the price out of
  // their key. Otherwise a price change would make the same stay look like a new purchase.
  const paymentKey = wasPaid ? purchaseKey : hashKey([payload, price]);
  const { push, resetToMap } = useAppNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
  const bankConfirmation = usePaymentsToConfirmOnBankPage().find(
    (confirmation) => confirmation.paymentKey === paymentKey,
  );
  const [isPaid, setIsPaid] = useState(false);
  const samePurchaseKey = toSamePurchaseWarningKey(purchaseKey);
  // Earlier payment attempts that may have succeeded. The user has already chosen to pay again despite these
  // attempts, so the app doesn't warn about them a second time.
  const acceptedAttempts = useRef<readonly string[]>([]);
  // A ref, because the user may press again before the next render.
  const isPaidRef = useRef(false);
  // The number of charges sent for this purchase when the user last pressed "Pay". If the number has grown
  // since, another screen has also sent a charge, and this screen must not send one too.
  const chargeCountAtPress = useRef(0);
  const isMounted = useRef(true);
  const isUserOnThisScreen = () => isMounted.current && isCurrentScreen();
  const isPaymentOnScreen = () =>
    [...openCheckouts].some((checkout) => checkout.paymentKey === paymentKey && checkout.isCurrentScreen());

  const showPaid = useEffectEvent(() => {
    isPaidRef.current = true;
    setIsPaid(true);
    push('PaymentSuccessScreen', { onDismiss: onSuccess });
  });
  useEffect(() => {
    const checkout = { paymentKey, isCurrentScreen, showPaid: () => showPaid() };
    openCheckouts.add(checkout);
    return () => {
      openCheckouts.delete(checkout);
    };
  }, [paymentKey, isCurrentScreen]);
  useEffect(() => {
    isMounted.current = true;
    // Loads the success screen in advance, because the connection may be lost after the payment.
    import('../PaymentSuccessScreen').catch(noop);
    return () => {
      isMounted.current = false;
    };
  }, []);

  /**
   * Checks right before each charge whether the user still wants to pay. The user may have left the screen
   * during an earlier request.
   */
  function confirmStillWanted(amount: number) {
    // Don't charge twice: the user may have followed a link and paid for the same thing on another screen.
    if (isUserOnThisScreen() && countChargesSentFor(purchaseKey) === chargeCountAtPress.current) return true;
    toast({ type: 'error', body: strings('payment_dropped', { amount: formatRiyals(amount) }) });
    return false;
  }

  /**
   * Shows why a payment failed. If the user has left the checkout, the message contains the amount, because
   * the user may be paying for something else by now.
   */
  function showPaymentFailure(
    amount: number,
    reason?: string | null,
    unknownReason = strings('payment_error'),
  ) {
    const failureText = strings('earlier_payment_failed', { amount: formatRiyals(amount) });
    const body = isPaymentOnScreen()
      ? reason || unknownReason
      : [failureText, reason].filter(Boolean).join('\n');
    toast({ type: 'error', body });
  }

  /**
   * Tells the user that the payment has succeeded, and refetches all data that the purchase may have changed.
   * `amount` is the charged sum in riyals, if known.
   */
  async function finishPayment(amount?: number) {
    onPaid?.();
    // The purchase may have changed the user's rights, the wallet, and the data of any open screen.
    fetchAuthState();
    invalidateAllQueries();
    const wasOnScreen = isPaymentOnScreen();
    for (const checkout of openCheckouts) if (checkout.paymentKey === paymentKey) checkout.showPaid();
    await setPaymentAttemptsUnresolved(await getUnresolvedPaymentAttemptsFor(samePurchaseKey), false);
    if (wasOnScreen) return;
    const message =
      amount === undefined
        ? strings('about_earlier_order', { message: strings('payment_success_title') })
        : strings('earlier_payment_done', { amount: formatRiyals(amount) });
    toast({ body: message });
    await setPaymentAttemptsUnresolved([createPaymentAttemptId(samePurchaseKey)], true);
  }

  /**
   * Returns whether an earlier attempt has already paid for this purchase. If so, also calls `finishPayment`.
   */
  async function checkAlreadyPaid() {
    const attemptIds = [
      ...(await getUnresolvedPaymentAttemptsFor(purchaseKey)),
      ...(await getUnresolvedPaymentAttemptsFor(samePurchaseKey)),
    ];
    if (!wasPaid || !attemptIds.length || !(await wasPaid())) return false;
    await setPaymentAttemptsUnresolved(attemptIds, false);
    await finishPayment();
    return true;
  }

  /**
   * Pays with `charge`, which returns whether money was taken. Doesn't charge again if the purchase is
   * already paid. If an earlier attempt may have succeeded, shows a warning instead of charging. If the user
   * then chooses to pay again, calls `pressAgain`, which must submit the payment once more.
   */
  async function pay(amount: number, charge: () => Promise<boolean>, pressAgain: () => void) {
    chargeCountAtPress.current = countChargesSentFor(purchaseKey);
    if (isPaidRef.current || (await checkAlreadyPaid())) return;
    // Don't charge again while an earlier charge for the same purchase is pending. The user must first learn
    // its result.
    const pendingCharge = getPendingCharges().find((charge) => charge.purchaseKey === purchaseKey);
    if (pendingCharge) {
      const body = strings('earlier_payment_awaited', { amount: formatRiyals(pendingCharge.amount) });
      return toast({ type: 'info', body });
    }
    // Also ask about attempts to pay for other purchases. The user may have changed the order after an
    // attempt, and would pay twice if that attempt succeeded.
    const openAttempts = [
      ...(await getUnresolvedPaymentAttempts()).filter(mustWarnBeforeEveryPurchase),
      ...(await getUnresolvedPaymentAttemptsFor(samePurchaseKey)),
    ].filter(isRecentPaymentAttempt);
    if (openAttempts.some((attemptId) => !acceptedAttempts.current.includes(attemptId))) {
      const message = await buildRepeatPaymentWarning(openAttempts);
      const payAgain = () => {
        acceptedAttempts.current = openAttempts;
        pressAgain();
      };
      return isCurrentScreen() && confirmRetry(message, strings('pay_again'), payAgain);
    }
    const isCharged = await charge().catch((error: Error) => {
      if (isUserOnThisScreen() || !hasUserMessage(error)) throw error;
      showErrorToast(
        strings('about_earlier_payment', { amount: formatRiyals(amount), message: error.message }),
      );
      return false;
    });
    if (!isCharged) return;
    // Mark the earlier attempts as resolved, because the user has agreed to pay in spite of them.
    await setPaymentAttemptsUnresolved(openAttempts, false);
    const otherPurchases = openAttempts.filter(
      (attemptId) => mustWarnBeforeEveryPurchase(attemptId) && !attemptId.startsWith(`${purchaseKey}#`),
    );
    await setPaymentAttemptsUnresolved(otherPurchases.map(toSamePurchaseWarningKey), true);
    await finishPayment(amount);
  }

  /**
   * Lets the user confirm the payment on the bank's page. Returns false if the user gives up or the bank
   * refuses.
   */
  async function confirmAtBank(url: string, amount: number) {
    const attemptId = createPaymentAttemptId(purchaseKey);
    await setPaymentAttemptsUnresolved([attemptId], true);
    const result = loadBankPageAndWaitForOutcome({ paymentKey, attemptId, url, amount });
    if (isPaymentOnScreen()) setVisibleBankPage(paymentKey);
    else {
      const body = strings('bank_asks', { amount: formatRiyals(amount) });
      toast({ type: 'info', body, onPress: () => setVisibleBankPage(paymentKey) });
    }
    const outcome = await result;
    if (!outcome) {
      toast({ type: 'error', body: strings('maybe_charged_by_bank') });
      return false;
    }
    await removeResolvedPaymentAttempt(attemptId);
    if (outcome.isPaid) return true;
    showPaymentFailure(amount, outcome.message, strings('payment_failed'));
    resetToMap();
    return false;
  }

  return {
    submitKey: ['pay', paymentKey] as const,
    isPaid,
    bankConfirmation,
    checkAlreadyPaid,
    pay,
    confirmStillWanted,
    showPaymentFailure,
    confirmAtBank,
  };
}

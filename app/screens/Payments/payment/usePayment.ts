import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { asList } from '@/app/core/helpers';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { dateTimeFormat, strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';
import { getFees, getRecurringFees } from '../history/operations';
import { type Payload, saleOf } from '../paymentDetails';
import type { Sale } from '../routes';
import { askBank, showBankPage, useBankQuestions } from './bank';
import { endDoubt, isDoubtful, takeMoney } from './takeMoney';

interface Checkout {
  sale: string;
  isShown: () => boolean;
  hearPaid: () => void;
}

// The open pages that can pay for something.
const checkouts = new Set<Checkout>();
const checkoutsOf = (sale: string) => [...checkouts].filter((checkout) => checkout.sale === sale);
const isOnCheckout = (sale: string) => checkoutsOf(sale).some(({ isShown }) => isShown());

const RECENT = 15 * 60000;

async function latestPayment() {
  const lists = await Promise.all([getFees(), getRecurringFees()]);
  return lists
    .flatMap((fees) => asList(fees?.list))
    .filter(({ payment_time }) => Date.now() - payment_time * 1000 < RECENT)
    .sort((one, other) => other.payment_time - one.payment_time)[0];
}

/**
 * Pays for one thing. The order that runs `pay` goes by `orderKey`: whatever else sells the same
 * thing is busy with it, until the card's bank has answered, too.
 */
export function usePayment(payload: Payload, { wasPaid, onPaid, onSuccess }: Sale) {
  const sale = saleOf(payload);
  const { push, resetToMap } = useAppNavigation();
  const isShown = useIsCurrentScreen();
  const question = useBankQuestions().find((one) => one.sale === sale);
  const [isPaid, setIsPaid] = useState(false);
  // The next press may come before the page is drawn anew.
  const isOver = useRef(false);

  const hearPaid = useEffectEvent(() => {
    isOver.current = true;
    setIsPaid(true);
    push('PaymentSuccessScreen', { onDismiss: onSuccess });
  });
  useEffect(() => {
    const checkout = { sale, isShown, hearPaid: () => hearPaid() };
    checkouts.add(checkout);
    return () => {
      checkouts.delete(checkout);
    };
  }, [sale, isShown]);

  function end() {
    endDoubt(sale);
    onPaid?.();
    if (!isOnCheckout(sale)) toast({ body: strings('payment_success_title') });
    for (const checkout of checkoutsOf(sale)) checkout.hearPaid();
  }

  /** `charge` tells whether the money was taken, `again` presses the button once more. */
  async function pay(charge: () => Promise<boolean>, again: () => void) {
    if (isOver.current) return;
    if (isDoubtful(sale)) {
      if (await wasPaid?.()) return end();
      const latest = wasPaid ? undefined : await latestPayment();
      if (latest) return isShown() && askAgain(latest, again);
      endDoubt(sale);
    }
    if (await charge()) end();
  }

  function askAgain(latest: NonNullable<Awaited<ReturnType<typeof latestPayment>>>, again: () => void) {
    const { content: service, paid_via: method, payment_time } = latest;
    const payAgain = () => {
      endDoubt(sale);
      again();
    };
    showDialog({
      message: strings('maybe_paid', { service, method, date: dateTimeFormat(payment_time * 1000) }),
      cancelable: true,
      buttons: {
        neutral: { text: strings('cancel') },
        positive: { text: strings('pay_again'), onPress: payAgain },
      },
    });
  }

  /** Whether the card's bank has taken the money. It asks its customer first, who may give up. */
  async function confirmAtBank(url: string) {
    const answer = takeMoney(sale, askBank(sale, url));
    if (isOnCheckout(sale)) showBankPage(sale);
    else toast({ type: 'info', body: strings('bank_asks'), onPress: () => showBankPage(sale) });
    const outcome = await answer;
    if (!outcome || outcome.isPaid) return Boolean(outcome);
    toast({ type: 'error', body: outcome.message || strings('payment_failed') });
    resetToMap();
    return false;
  }

  return { orderKey: ['pay', payload] as const, isPaid, question, pay, confirmAtBank };
}

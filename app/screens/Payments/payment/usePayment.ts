import { hashKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { noop } from '@/app/core/helpers';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { invalidateAll } from '@/app/core/queryClient';
import { hasUserMessage, showFailure } from '@/app/core/request';
import { inRiyals } from '@/app/domain';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { isSale, type Payload, saleOf } from '../paymentDetails';
import type { Seller } from '../routes';
import { askAgain } from './askAgain';
import { askBank, showBankPage, useBankQuestions } from './bank';
import { describeTries } from './describeTries';
import {
  awaitedCharges,
  chargesFor,
  doubts,
  endTry,
  isRecent,
  nameTry,
  ownDoubt,
  setDoubtful,
  triesOf,
} from './doubts';

interface Checkout {
  /** What this one pays: the order as it was filled in, at its price. */
  bill: string;
  isShown: () => boolean;
  hearPaid: () => void;
}

// The open pages that can pay for something.
const checkouts = new Set<Checkout>();

/**
 * Pays for one thing. The order that runs `pay` goes by `orderKey`: whatever else asks for the same
 * payment is busy with it, until the card's bank has answered, too.
 */
export function usePayment(payload: Payload, price: number, { wasPaid, onPaid, onSuccess }: Seller) {
  const sale = saleOf(payload);
  // What can be bought only once is the same payment at any price.
  const bill = wasPaid ? sale : hashKey([payload, price]);
  const { push, resetToMap } = useAppNavigation();
  const isShown = useIsCurrentScreen();
  const question = useBankQuestions().find((one) => one.bill === bill);
  const [isPaid, setIsPaid] = useState(false);
  const own = ownDoubt(sale);
  // The open tries that the user has been asked about.
  const agreed = useRef<readonly string[]>([]);
  // The next press may come before the page is drawn anew.
  const isPaidFor = useRef(false);
  // The charges for the same thing that the latest press knew of.
  const knownCharges = useRef(0);
  const isOpen = useRef(true);
  const isHere = () => isOpen.current && isShown();
  const isSeen = () => [...checkouts].some((checkout) => checkout.bill === bill && checkout.isShown());

  const hearPaid = useEffectEvent(() => {
    isPaidFor.current = true;
    setIsPaid(true);
    push('PaymentSuccessScreen', { onDismiss: onSuccess });
  });
  useEffect(() => {
    const checkout = { bill, isShown, hearPaid: () => hearPaid() };
    checkouts.add(checkout);
    return () => {
      checkouts.delete(checkout);
    };
  }, [bill, isShown]);
  useEffect(() => {
    isOpen.current = true;
    // Once the money is taken, the line may be gone.
    import('../PaymentSuccessScreen').catch(noop);
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Asked right before each charge: its user may have left while something else was awaited. */
  function isStillWanted(amount: number) {
    // Whoever has followed a link may be paying for the same on another page, or come back from there.
    if (isHere() && chargesFor(sale) === knownCharges.current) return true;
    toast({ type: 'error', body: strings('payment_dropped', { amount: inRiyals(amount) }) });
    return false;
  }

  /** Tells why nothing was taken. Whoever has left may be paying for something else by now. */
  function refuse(amount: number, reason?: string | null, unknownReason = strings('payment_error')) {
    const earlier = strings('earlier_payment_failed', { amount: inRiyals(amount) });
    const body = isSeen() ? reason || unknownReason : [earlier, reason].filter(Boolean).join('\n');
    toast({ type: 'error', body });
  }

  /** `amount` is what was taken, in riyals, where that is known. */
  async function end(amount?: number) {
    onPaid?.();
    // What is paid for may change what the user can do, the wallet, and any page beneath.
    fetchAuthState();
    invalidateAll();
    const wasSeen = isSeen();
    for (const checkout of checkouts) if (checkout.bill === bill) checkout.hearPaid();
    await setDoubtful(await triesOf(own), false);
    if (wasSeen) return;
    const message =
      amount === undefined
        ? strings('about_earlier_order', { message: strings('payment_success_title') })
        : strings('earlier_payment_done', { amount: inRiyals(amount) });
    toast({ body: message });
    await setDoubtful([nameTry(own)], true);
  }

  /** For what an earlier try may have paid. Tells the user where it has. */
  async function findPaid() {
    const tries = [...(await triesOf(sale)), ...(await triesOf(own))];
    if (!wasPaid || !tries.length || !(await wasPaid())) return false;
    await setDoubtful(tries, false);
    await end();
    return true;
  }

  /** `charge` tells whether the amount was taken, `again` presses the button once more. */
  async function pay(amount: number, charge: () => Promise<boolean>, again: () => void) {
    knownCharges.current = chargesFor(sale);
    if (isPaidFor.current || (await findPaid())) return;
    // The same at another price: no question could tell yet what becomes of the first.
    const earlier = awaitedCharges().find((one) => one.sale === sale);
    if (earlier) {
      const body = strings('earlier_payment_awaited', { amount: inRiyals(earlier.amount) });
      return toast({ type: 'info', body });
    }
    // What is paid for now may be meant in place of what an earlier try has paid for.
    const open = [...(await doubts()).filter(isSale), ...(await triesOf(own))].filter(isRecent);
    if (open.some((one) => !agreed.current.includes(one))) {
      const message = await describeTries(open);
      const payAgain = () => {
        agreed.current = open;
        again();
      };
      return isShown() && askAgain(message, strings('pay_again'), payAgain);
    }
    const isCharged = await charge().catch((error: Error) => {
      if (isHere() || !hasUserMessage(error)) throw error;
      showFailure(strings('about_earlier_payment', { amount: inRiyals(amount), message: error.message }));
      return false;
    });
    if (!isCharged) return;
    // The user has been asked about these.
    await setDoubtful(open, false);
    const others = open.filter((one) => isSale(one) && !one.startsWith(`${sale}#`));
    await setDoubtful(others.map(ownDoubt), true);
    await end(amount);
  }

  /** Whether the card's bank has taken the money. It asks its customer first, who may give up. */
  async function confirmAtBank(url: string, amount: number) {
    const thisTry = nameTry(sale);
    await setDoubtful([thisTry], true);
    const answer = askBank({ bill, tried: thisTry, url, amount });
    if (isSeen()) showBankPage(bill);
    else {
      const body = strings('bank_asks', { amount: inRiyals(amount) });
      toast({ type: 'info', body, onPress: () => showBankPage(bill) });
    }
    const outcome = await answer;
    if (!outcome) {
      toast({ type: 'error', body: strings('maybe_charged_by_bank') });
      return false;
    }
    await endTry(thisTry);
    if (outcome.isPaid) return true;
    refuse(amount, outcome.message, strings('payment_failed'));
    resetToMap();
    return false;
  }

  return {
    orderKey: ['pay', bill] as const,
    isPaid,
    question,
    findPaid,
    pay,
    isStillWanted,
    refuse,
    confirmAtBank,
  };
}

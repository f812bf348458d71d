import { useState } from 'react';
import { ecensGATracker } from '@/app/api/analytics';
import { useForm } from '@/app/components/form';
import { type RouteParams, useIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { type CardValues, emptyCard, toNewCard } from '../card/newCard';
import { useGatewayDetails } from '../card/useGatewayDetails';
import { makePayFortPayment } from '../gateway/makePayFortPayment';
import type { SavedCard } from '../operations';
import { payFromWallet } from '../payment/payFromWallet';
import { useLeaveCheckout } from '../payment/useLeaveCheckout';
import { usePayment } from '../payment/usePayment';
import { makePaymentByCard } from './makePaymentByCard';
import { reportPurchase } from './reportPurchase';

export type Way = 'card' | 'point';
/** What lies over the checkout: the form of a new card, the list of saved ones, a card's code. */
export type Layer = 'form' | 'cards' | 'code';

interface Choice {
  way?: Way;
  card?: SavedCard;
  /** Riyals, after any discount. */
  total: number;
  couponCode?: string;
}

/** Pays once, in the way that is chosen when the user presses. */
export function useCheckout(
  { paymentDetails, listing, objection, ...seller }: RouteParams['InstantPayScreen'],
  { way, card, total, couponCode }: Choice,
) {
  const { payload } = paymentDetails;
  const { user } = useUser();
  const isCurrentScreen = useIsCurrentScreen();
  const leave = useLeaveCheckout();
  const loadGatewayDetails = useGatewayDetails();
  const [layer, setLayer] = useState<Layer>();
  const { orderKey, pay, isStillWanted, refuse, confirmAtBank, ...payment } = usePayment(
    payload,
    paymentDetails.value,
    seller,
  );

  async function isStillOffered() {
    const found = await objection?.();
    if (!found) return true;
    const onPress = () => leave(found.onRead);
    if (isCurrentScreen()) {
      showDialog({ title: found.reason, buttons: { positive: { text: strings('continue'), onPress } } });
    }
    return false;
  }

  async function chargeCard(values: CardValues) {
    const details = await loadGatewayDetails();
    // A request that failed has said so.
    if (details === null) refuse(total);
    if (!details || !user) return undefined;
    const isAuthorizationPackage = Boolean(
      details.authorization_transaction_ids?.some((type) => type === payload.type),
    );
    const order = { user, paymentDetails, amount: total, isStillWanted, refuse };

    if (layer === 'form' || !card) {
      if (listing)
        ecensGATracker().logAddPaymentInfo(listing, paymentDetails.value, 'credit_card', couponCode);
      const isMada = Boolean(details.mada_bins?.some((bin) => values.number.startsWith(bin)));
      const newCard = { details, card: toNewCard(values), isMada, isAuthorizationPackage };
      return makePayFortPayment({ ...order, ...newCard });
    }

    const isAuthorization = isAuthorizationPackage && card.card_type !== 'MADA';
    if ((card.card_cvv_required || isAuthorization) && layer !== 'code') {
      form.setValue('savedCardCode', '');
      setLayer('code');
      return undefined;
    }
    setLayer(undefined);
    return makePaymentByCard({ ...order, card, code: values.savedCardCode, couponCode, isAuthorization });
  }

  async function payByCard(values: CardValues) {
    const charge = await chargeCard(values);
    if (!charge) return false;
    // The bank's page would open below it.
    setLayer(undefined);
    if (charge.page && !(await confirmAtBank(charge.page, total))) return false;
    // What has been paid with is no half-filled form.
    form.reset();
    reportPurchase({ value: total, reference: charge.reference, listing, couponCode });
    return true;
  }

  const form = useForm({
    key: orderKey,
    defaultValues: emptyCard,
    submit: (values) =>
      pay(
        total,
        async () => {
          if (!(await isStillOffered()) || !isStillWanted(total)) return false;
          return way === 'point' && !layer ? payFromWallet(payload, total) : payByCard(values);
        },
        () => form.submit(),
      ),
  });

  return { ...payment, form, layer, setLayer };
}

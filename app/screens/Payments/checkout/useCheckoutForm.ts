import { useState } from 'react';
import { ecensGATracker } from '@/app/api/analytics';
import { useForm } from '@/app/components/form';
import { type RouteParams, useGetIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { type CardFormValues, emptyCardForm, toNewCard } from '../card/newCard';
import { useLoadPaymentGatewayDetails } from '../card/useLoadPaymentGatewayDetails';
import { makePayFortPayment } from '../gateway/makePayFortPayment';
import type { SavedCard } from '../operations';
import { payFromWallet } from '../payment/payFromWallet';
import { useLeaveCheckout } from '../payment/useLeaveCheckout';
import { usePaymentWithoutDuplicates } from '../payment/usePaymentWithoutDuplicates';
import { makePaymentByCard } from './makePaymentByCard';
import { trackPurchase } from './trackPurchase';

export type PaymentMethod = 'card' | 'point';
/**
 * The overlay on top of the checkout: the form for a new card, the list of saved cards, or the security code
 * prompt.
 */
export type CheckoutOverlay = 'form' | 'cards' | 'code';

interface PaymentChoice {
  method?: PaymentMethod;
  card?: SavedCard;
  /** In riyals, after any discount. */
  total: number;
  couponCode?: string;
}

/** Manages the checkout form. Pays with the method that is selected when the user presses "Pay". */
export function useCheckoutForm(
  { paymentDetails, listing, objection, ...callbacks }: RouteParams['InstantPayScreen'],
  { method, card, total, couponCode }: PaymentChoice,
) {
  const { payload } = paymentDetails;
  const { user } = useUser();
  const isCurrentScreen = useGetIsCurrentScreen();
  const leave = useLeaveCheckout();
  const loadGatewayDetails = useLoadPaymentGatewayDetails();
  const [overlay, setOverlay] = useState<CheckoutOverlay>();
  const { submitKey, pay, confirmStillWanted, showPaymentFailure, confirmAtBank, ...payment } =
    usePaymentWithoutDuplicates(payload, paymentDetails.value, callbacks);

  async function checkObjection() {
    const objectionFound = await objection?.();
    if (!objectionFound) return true;
    const onPress = () => leave(objectionFound.onRead);
    if (isCurrentScreen()) {
      showDialog({
        title: objectionFound.reason,
        buttons: { positive: { text: strings('continue'), onPress } },
      });
    }
    return false;
  }

  async function chargeCard(values: CardFormValues) {
    const details = await loadGatewayDetails();
    // `null` means that the server returned no details. After a failed request `details` is undefined, and
    // the error has already been shown.
    if (details === null) showPaymentFailure(total);
    if (!details || !user) return undefined;
    const isAuthorizationPackage = Boolean(
      details.authorization_transaction_ids?.some((type) => type === payload.type),
    );
    const cardPayment = { user, paymentDetails, amount: total, confirmStillWanted, showPaymentFailure };

    if (overlay === 'form' || !card) {
      if (listing)
        ecensGATracker().logAddPaymentInfo(listing, paymentDetails.value, 'credit_card', couponCode);
      const isMada = Boolean(details.mada_bins?.some((bin) => values.number.startsWith(bin)));
      const newCard = { details, card: toNewCard(values), isMada, isAuthorizationPackage };
      return makePayFortPayment({ ...cardPayment, ...newCard });
    }

    const isAuthorization = isAuthorizationPackage && card.card_type !== 'MADA';
    if ((card.card_cvv_required || isAuthorization) && overlay !== 'code') {
      form.setValue('savedCardCode', '');
      setOverlay('code');
      return undefined;
    }
    setOverlay(undefined);
    return makePaymentByCard({
      ...cardPayment,
      card,
      code: values.savedCardCode,
      couponCode,
      isAuthorization,
    });
  }

  async function payByCard(values: CardFormValues) {
    const charge = await chargeCard(values);
    if (!charge) return false;
    // Closes the overlay, which would otherwise cover the bank's page.
    setOverlay(undefined);
    if (charge.bankPageUrl && !(await confirmAtBank(charge.bankPageUrl, total))) return false;
    // Clears the form, so that the card data of a finished payment don't count as unsaved input.
    form.reset();
    trackPurchase({ value: total, reference: charge.reference, listing, couponCode });
    return true;
  }

  const form = useForm({
    key: submitKey,
    defaultValues: emptyCardForm,
    submit: (values) =>
      pay(
        total,
        async () => {
          if (!(await checkObjection()) || !confirmStillWanted(total)) return false;
          return method === 'point' && !overlay ? payFromWallet(payload, total) : payByCard(values);
        },
        () => form.submit(),
      ),
  });

  return { ...payment, form, overlay, setOverlay };
}

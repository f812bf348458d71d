import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { ecensGATracker } from '@/app/api/analytics';
import { getBookingPriceWithDiscountAuthed } from '@/app/api/dailyRent';
import { makePointsPayment } from '@/app/api/payments';
import { reservedDaysKey } from '@/app/components/booking';
import { useForm } from '@/app/components/form';
import { convertSarToPoints } from '@/app/core/helpers';
import {
  type RouteParams,
  resetToMap,
  useAppNavigation,
  useFlow,
  useIsCurrentScreen,
} from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';
import { type CardValues, emptyCard, toNewCard } from '../card/newCard';
import { useGatewayDetails } from '../card/useGatewayDetails';
import { type Charge, makePayFortPayment } from '../gateway/makePayFortPayment';
import type { SavedCard } from '../operations';
import { makePaymentByCard } from './makePaymentByCard';
import { reportPurchase } from './reportPurchase';

const BOOKING = 41;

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
  { paymentDetails, listing, onSuccess }: RouteParams['InstantPayScreen'],
  { way, card, total, couponCode }: Choice,
) {
  const { payload } = paymentDetails;
  const queryClient = useQueryClient();
  const { user, fetchAuthState } = useUser();
  const { push } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const checkout = useFlow(['BookingConfirmationScreen', 'InstantPayScreen']);
  const loadGatewayDetails = useGatewayDetails();
  const [layer, setLayer] = useState<Layer>();
  const [isPaid, setIsPaid] = useState(false);
  const isOpen = useRef(true);
  const isOver = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function end() {
    isOver.current = true;
    setIsPaid(true);
    setLayer(undefined);
    // The pages beneath give up a stay whose nights are taken now.
    const { type, listing_id } = payload;
    if (type === BOOKING) queryClient.invalidateQueries({ queryKey: reservedDaysKey(Number(listing_id)) });
  }

  function accept() {
    end();
    if (isOpen.current && isCurrentScreen()) {
      return push('PaymentSuccessScreen', { onDismiss: onSuccess ?? resetToMap });
    }
    toast({ body: strings('payment_success_title') });
  }

  function follow(charge?: Charge) {
    if (!charge) return;
    const { page, reference } = charge;
    if (!page) {
      reportPurchase({ value: total, reference, listing, couponCode });
      return accept();
    }
    if (!isOpen.current || !isCurrentScreen()) return;
    push('PaymentWebViewScreen', {
      url: page,
      merchant_reference: reference,
      value: convertSarToPoints(total),
      listing,
      couponCode,
      onSuccess,
      onPaid: end,
    });
  }

  async function payWithPoint() {
    const custom_amount = convertSarToPoints(total);
    if ((user?.points_balance ?? 0) < custom_amount) {
      return toast({ type: 'error', body: strings('not_enough_points') });
    }
    // A boost's type is a text: boosts are not paid from the wallet.
    const { type } = payload;
    if (typeof type !== 'number') return toast({ type: 'error', body: strings('payment_error') });
    const answer = await makePointsPayment({
      transaction_type: type,
      payload: JSON.stringify(payload),
      custom_amount,
    }).finally(fetchAuthState);
    if (answer === false) return toast({ type: 'error', body: strings('payment_error') });
    accept();
  }

  /** A host may change the price until the stay is paid. */
  async function isPriceInForce() {
    if (payload.type !== BOOKING) return true;
    const { listing_id, start_date, end_date } = payload as Record<string, number>;
    const price = await getBookingPriceWithDiscountAuthed({
      id: Number(listing_id),
      start_date: Number(start_date),
      end_date: Number(end_date),
    });
    const fresh = price?.discounted_price ?? paymentDetails.value;
    if (convertSarToPoints(fresh) === convertSarToPoints(paymentDetails.value)) return true;
    if (isCurrentScreen()) {
      showDialog({
        title: strings('booking_price_changed', { newPrice: inRiyals(fresh) }),
        buttons: { positive: { text: strings('continue'), onPress: () => checkout.end() } },
      });
    }
    return false;
  }

  async function payByCard(values: CardValues) {
    const details = await loadGatewayDetails();
    // A request that failed has said so.
    if (details === null) return toast({ type: 'error', body: strings('payment_error') });
    if (!details || !user) return;
    const isAuthorizationPackage = Boolean(
      details.authorization_transaction_ids?.some((type) => type === payload.type),
    );
    const order = { user, paymentDetails, amount: total, isStillWanted: () => isOpen.current };

    if (layer === 'form' || !card) {
      if (listing)
        ecensGATracker().logAddPaymentInfo(listing, paymentDetails.value, 'credit_card', couponCode);
      const isMada = Boolean(details.mada_bins?.some((bin) => values.number.startsWith(bin)));
      const newCard = { details, card: toNewCard(values), isMada, isAuthorizationPackage };
      return follow(await makePayFortPayment({ ...order, ...newCard }));
    }

    const isAuthorization = isAuthorizationPackage && card.card_type !== 'MADA';
    if ((card.card_cvv_required || isAuthorization) && layer !== 'code') {
      form.setValue('savedCardCode', '');
      return setLayer('code');
    }
    setLayer(undefined);
    follow(
      await makePaymentByCard({ ...order, card, code: values.savedCardCode, couponCode, isAuthorization }),
    );
  }

  const form = useForm({
    key: 'pay',
    defaultValues: emptyCard,
    submit: async (values) => {
      if (isOver.current) return;
      if (way === 'point' && !layer) return payWithPoint();
      if (await isPriceInForce()) await payByCard(values);
    },
  });

  return { form, isPaid, layer, setLayer };
}

import CreditCard from 'lucide-react-native/icons/credit-card';
import Wallet from 'lucide-react-native/icons/wallet';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ecensGATracker } from '@/app/api/analytics';
import { transactionTypes } from '@/app/api/payments';
import { logAdjustEvent } from '@/app/core/attribution';
import { convertPointsToSar } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute, useCloseOnLinkOrPushMessage } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FormLayout, Loader, TarvikText, TarvikToast } from '@/ui-kit';
import { CardsSelectionModal } from './card/CardsSelectionModal';
import { NewCardDrawer } from './card/NewCardDrawer';
import { SecurityCodePrompt } from './card/SecurityCodePrompt';
import { PriceSummary } from './checkout/PriceSummary';
import { PromoCodeField } from './checkout/PromoCodeField';
import { SelectedCard } from './checkout/SelectedCard';
import { useCheckoutForm } from './checkout/useCheckoutForm';
import { usePaymentMethodChoice } from './checkout/usePaymentMethodChoice';
import { usePromoCode } from './checkout/usePromoCode';
import { PaymentMethodOption } from './PaymentMethodOption';
import { BankConfirmationNotice } from './payment/BankConfirmationNotice';
import { setVisibleBankPage } from './payment/bankConfirmations';
import { useLeaveCheckout } from './payment/useLeaveCheckout';
import type { PaidListing } from './paymentDetails';

function useTrackCheckoutStart(value: number, listing?: PaidListing) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the checkout opens
  useEffect(() => {
    logAdjustEvent(
      'begin_checkout',
      { currency: 'SAR', value, ...(listing && { items: [listing] }) },
      listing?.id ? { item_ids: [listing.id] } : undefined,
    );
    if (listing) ecensGATracker().logBeginCheckout(listing, value);
  }, []);
}

const Heading = ({ children }: { children: string }) => (
  <TarvikText type="subtitle-2" isHeading>
    {children}
  </TarvikText>
);

export function InstantPayScreen() {
  const { params } = useAppRoute<'InstantPayScreen'>();
  const { paymentDetails, listing, onSuccess, onCancel } = params;
  const { value, payload } = paymentDetails;
  const { goBack } = useAppNavigation();
  const leaveCheckout = useLeaveCheckout();
  const { user } = useUser();
  const [promoError, setPromoError] = useState<string>();
  const promo = usePromoCode({
    normalPrice: value,
    type: payload.type,
    onPromoSuccess: () => setPromoError(undefined),
    onPromoFailed: () => setPromoError(strings('promo_code_failed')),
  });
  const { cards, isLoading, method, card, chooseCardPayment, chooseWalletPayment, selectCard } =
    usePaymentMethodChoice();
  const { form, isPaid, bankConfirmation, overlay, setOverlay } = useCheckoutForm(params, {
    method,
    card,
    total: promo.totalPriceAfterDiscount,
    couponCode: promo.discountPrice ? promo.couponCode : undefined,
  });
  useTrackCheckoutStart(value, listing);

  function leave() {
    // After the payment, the back button does the same as "Continue".
    if (isPaid) return leaveCheckout(onSuccess);
    goBack();
    onCancel?.();
  }

  // Hides the overlay. The entered card data stay for the next time, except the security code.
  function hideOverlay() {
    setOverlay(undefined);
    form.setValue('code', '');
  }
  const closeOverlay = () => {
    if (!form.isBusy) hideOverlay();
  };
  // Closes the overlay when a link or push message opens another screen, even while a payment is pending.
  useCloseOnLinkOrPushMessage(hideOverlay);

  // Boosts and wallet top-ups can't be paid from the wallet. Only boosts have a string as `type`.
  const hasWallet = typeof payload.type === 'number' && payload.type !== transactionTypes.walletTopUp;
  const payButton = {
    nextText: strings('pay'),
    onNext: form.submit,
    isScreenLoading: form.isBusy || isLoading,
    isSending: form.isSending,
    disableNext: promo.isLoadingPromo || !(card || method === 'point'),
  };
  const continueButton = { nextText: strings('continue'), onNext: leave };
  const returnToBankButton = bankConfirmation && {
    nextText: strings('return_to_bank'),
    onNext: () => setVisibleBankPage(bankConfirmation.paymentKey),
  };

  return (
    <>
      <FormLayout
        headerText={strings('paying')}
        progress={{ currentPage: 3, totalPages: 4 }}
        backText={strings('back')}
        onPrev={leave}
        {...((isPaid && continueButton) || returnToBankButton || payButton)}
        contentContainerStyle={styles.page}
      >
        {isLoading ? (
          <Loader />
        ) : (
          <>
            <Heading>{strings('summary')}</Heading>
            <PriceSummary price={value} promo={promo} />
            {!isPaid && !bankConfirmation && (
              <PromoCodeField promo={promo} error={promoError} disabled={form.isBusy} />
            )}
            <View style={styles.divider} />
            {isPaid && <TarvikToast type="tarvikSuccess" title={strings('payment_success')} />}
            {bankConfirmation && <BankConfirmationNotice confirmation={bankConfirmation} />}
            {!isPaid && !bankConfirmation && (
              <>
                <Heading>{strings('ad_fee_payment_method')}</Heading>
                <PaymentMethodOption
                  title={strings('bank_card')}
                  caption={strings('add_card_caption')}
                  icon={CreditCard}
                  selected={method === 'card'}
                  onSelect={async () => {
                    if ((await chooseCardPayment()) === false) setOverlay('form');
                  }}
                >
                  {card && <SelectedCard card={card} onChange={() => setOverlay('cards')} />}
                </PaymentMethodOption>
                {hasWallet && (
                  <PaymentMethodOption
                    title={strings('wallet')}
                    caption={strings('total_points', {
                      points: numberWithCommas(convertPointsToSar(user?.points_balance)),
                    })}
                    icon={Wallet}
                    selected={method === 'point'}
                    onSelect={chooseWalletPayment}
                  />
                )}
              </>
            )}
          </>
        )}
      </FormLayout>
      <CardsSelectionModal
        visible={overlay === 'cards'}
        paymentCards={cards}
        selectedCard={card}
        onSelect={(savedCard) => {
          selectCard(savedCard);
          setOverlay(undefined);
        }}
        onAdd={() => setOverlay('form')}
        onDismiss={closeOverlay}
      />
      <NewCardDrawer
        // Disables "Pay" while a promo code is being checked, because the price may still change.
        form={{ ...form, isBusy: form.isBusy || promo.isLoadingPromo }}
        visible={overlay === 'form'}
        onDismiss={closeOverlay}
        onBack={() => {
          hideOverlay();
          // Without saved cards, choosing card payment opens this form directly. Going back then leaves the
          // checkout.
          if (!cards.length) leave();
        }}
      />
      <SecurityCodePrompt form={form} visible={overlay === 'code'} onDismiss={closeOverlay} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  divider: { height: 1, backgroundColor: colors.GRAY_02 },
});

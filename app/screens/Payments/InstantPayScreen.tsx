import CreditCard from 'lucide-react-native/icons/credit-card';
import Wallet from 'lucide-react-native/icons/wallet';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ecensGATracker } from '@/app/api/analytics';
import { transactionTypes } from '@/app/api/payments';
import { logAdjustEvent } from '@/app/core/attribution';
import { convertPointsToSar } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute, useCloseOnNavigation } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FormLayout, Loader, TarvikText, TarvikToast } from '@/ui-kit';
import { CardsSelectionModal } from './card/CardsSelectionModal';
import { CodePrompt } from './card/CodePrompt';
import { NewCardDrawer } from './card/NewCardDrawer';
import { PromoCode } from './checkout/PromoCode';
import { SelectedCard } from './checkout/SelectedCard';
import { Summary } from './checkout/Summary';
import { useCardChoice } from './checkout/useCardChoice';
import { useCheckout } from './checkout/useCheckout';
import { usePromoCode } from './checkout/usePromoCode';
import { PayOption } from './PayOption';
import { BankNotice } from './payment/BankNotice';
import { showBankPage } from './payment/bank';
import { useLeaveCheckout } from './payment/useLeaveCheckout';
import type { PaidListing } from './paymentDetails';

function useBeginCheckout(value: number, listing?: PaidListing) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the checkout opens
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
  const { cards, isLoading, way, card, chooseCard, chooseWallet, selectCard } = useCardChoice();
  const { form, isPaid, question, layer, setLayer } = useCheckout(params, {
    way,
    card,
    total: promo.totalPriceAfterDiscount,
    couponCode: promo.discountPrice ? promo.couponCode : undefined,
  });
  useBeginCheckout(value, listing);

  function leave() {
    // Once it is paid, the way back is the way on.
    if (isPaid) return leaveCheckout(onSuccess);
    goBack();
    onCancel?.();
  }

  // What was typed of a new card is there again when its drawer is, but for the code.
  function hideLayer() {
    setLayer(undefined);
    form.setValue('code', '');
  }
  const closeLayer = () => {
    if (!form.isBusy) hideLayer();
  };
  // A payment that is on its way keeps its user there, but nobody who is called away.
  useCloseOnNavigation(hideLayer);

  // A boost's type is a text, which the wallet's payment does not take.
  const hasWallet = typeof payload.type === 'number' && payload.type !== transactionTypes.walletTopUp;
  const pay = {
    nextText: strings('pay'),
    onNext: form.submit,
    isScreenLoading: form.isBusy || isLoading,
    isSending: form.isSending,
    disableNext: promo.isLoadingPromo || !(card || way === 'point'),
  };
  const goOn = { nextText: strings('continue'), onNext: leave };
  const askBankAgain = question && {
    nextText: strings('return_to_bank'),
    onNext: () => showBankPage(question.bill),
  };

  return (
    <>
      <FormLayout
        headerText={strings('paying')}
        progress={{ currentPage: 3, totalPages: 4 }}
        backText={strings('back')}
        onPrev={leave}
        {...((isPaid && goOn) || askBankAgain || pay)}
        contentContainerStyle={styles.page}
      >
        {isLoading ? (
          <Loader />
        ) : (
          <>
            <Heading>{strings('summary')}</Heading>
            <Summary price={value} promo={promo} />
            {!isPaid && !question && <PromoCode promo={promo} error={promoError} disabled={form.isBusy} />}
            <View style={styles.divider} />
            {isPaid && <TarvikToast type="tarvikSuccess" title={strings('payment_success')} />}
            {question && <BankNotice question={question} />}
            {!isPaid && !question && (
              <>
                <Heading>{strings('ad_fee_payment_method')}</Heading>
                <PayOption
                  title={strings('bank_card')}
                  caption={strings('add_card_caption')}
                  icon={CreditCard}
                  selected={way === 'card'}
                  onSelect={async () => {
                    if ((await chooseCard()) === false) setLayer('form');
                  }}
                >
                  {card && <SelectedCard card={card} onChange={() => setLayer('cards')} />}
                </PayOption>
                {hasWallet && (
                  <PayOption
                    title={strings('wallet')}
                    caption={strings('total_points', {
                      points: numberWithCommas(convertPointsToSar(user?.points_balance)),
                    })}
                    icon={Wallet}
                    selected={way === 'point'}
                    onSelect={chooseWallet}
                  />
                )}
              </>
            )}
          </>
        )}
      </FormLayout>
      <CardsSelectionModal
        visible={layer === 'cards'}
        paymentCards={cards}
        selectedCard={card}
        onSelect={(one) => {
          selectCard(one);
          setLayer(undefined);
        }}
        onAdd={() => setLayer('form')}
        onDismiss={closeLayer}
      />
      <NewCardDrawer
        // The price is not known until the promo code is.
        form={{ ...form, isBusy: form.isBusy || promo.isLoadingPromo }}
        visible={layer === 'form'}
        onDismiss={closeLayer}
        onBack={() => {
          hideLayer();
          // The form has opened by itself then.
          if (!cards.length) leave();
        }}
      />
      <CodePrompt form={form} visible={layer === 'code'} onDismiss={closeLayer} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  divider: { height: 1, backgroundColor: colors.GRAY_02 },
});

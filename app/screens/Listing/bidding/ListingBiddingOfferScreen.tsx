import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton, useOrder } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { resetToMap, useAppNavigation, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import {
  colors,
  Loader,
  rounded,
  spacing,
  TarvikCheckbox,
  TarvikText,
  TarvikTextInput,
  toast,
} from '@/ui-kit';
import type { ShownListing } from '../types';
import { ListingBiddingSection } from './ListingBiddingSection';
import { type BiddingDetails, getBiddingOfferBill, sendBiddingOfferOtp } from './operations';
import { useListingBidding } from './useListingBidding';

const PARTICIPATION_FEE = 53;

const Heading = ({ children }: { children: string }) => <TarvikText type="subtitle-3">{children}</TarvikText>;

// The terms are one text whose items begin with hyphens.
const asList = (terms: string) => terms.replace(/\s*-\s*/g, '\n- ').trim();

function useOfferAmount({ min_offer_amount: least, listing_bidding_id, user_offer }: BiddingDetails) {
  const earlier = user_offer?.offer_amount || undefined;
  // The earlier offer stands in the field only until something is typed.
  const [typed, setTyped] = useState<string>();
  const amount = typed ?? String(earlier ?? '');
  const [isValidated, setIsValidated] = useState(false);
  const bill = useMutation({ mutationKey: ['getBiddingOfferBill'], mutationFn: getBiddingOfferBill });

  const isTooLow = Number(amount) <= least;
  const isUnchanged = Number(amount) === earlier;
  const errorMessage = () => {
    if (!isValidated) return undefined;
    if (isTooLow) return strings('make_offer_error', { amount: least });
    return isUnchanged ? strings('offer_is_same_as_previous') : undefined;
  };

  return {
    amount,
    setAmount: (text: string) => setTyped(text),
    error: errorMessage(),
    isTooLow,
    isUnchanged,
    bill: bill.data ?? undefined,
    isBillLoading: bill.isPending,
    leaveField() {
      setIsValidated(true);
      bill.mutate({ offer_amount: Number(amount), listing_bidding_id });
    },
  };
}

function useSubmitOffer(listing: ShownListing, details: BiddingDetails, amount: string) {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { listing_bidding_id, participation_fee, user_offer } = details;

  return useOrder('sendBiddingOfferOtp', async () => {
    if (user_offer) {
      const isSent = await sendBiddingOfferOtp({ listing_bidding_id });
      if (isSent === true && isCurrentScreen()) {
        navigate('BiddingOfferOtpScreen', { listing, newOfferAmount: amount });
      }
      return;
    }
    navigate('PaymentMethodScreen', {
      pkg: {
        type_id: PARTICIPATION_FEE,
        value: participation_fee,
        other: { listing_bidding_id, offer_amount: Number(amount) },
      },
      showWireTransfer: false,
      onSuccess: () => {
        resetToMap();
        toast({ body: strings('offer_submitted') });
      },
    });
  });
}

function OfferForm({ listing, details }: { listing: ShownListing; details: BiddingDetails }) {
  const offer = useOfferAmount(details);
  const [hasAgreed, setHasAgreed] = useState(false);
  const { order: submit, isPending } = useSubmitOffer(listing, details, offer.amount);
  const { lang } = appConfig;
  const terms = details.terms?.[lang];

  // Consent is given to an offer that can be made.
  const isRefused = offer.isTooLow && Boolean(offer.error);
  useEffect(() => {
    if (isRefused) setHasAgreed(false);
  }, [isRefused]);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.form}>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <ListingBiddingSection listing={listing} />
        {Boolean(terms) && (
          <View style={styles.block}>
            <Heading>{strings('terms_of_service')}</Heading>
            <TarvikText type="body-2">{asList(terms ?? '')}</TarvikText>
          </View>
        )}
        <View style={styles.block}>
          <Heading>{strings('make_purchase_offer')}</Heading>
          <TarvikTextInput
            accessibilityLabel={strings('make_purchase_offer')}
            keyboardType="numeric"
            isCurrency
            valueLabel={strings('riyals')}
            value={offer.amount}
            onChangeText={offer.setAmount}
            onBlur={offer.leaveField}
            errorMessage={offer.error}
            showErrorMessage={Boolean(offer.error)}
          />
          {offer.isBillLoading && <Loader />}
          {Boolean(offer.bill?.description) && (
            <TarvikText type="body-2" containerStyle={styles.bill}>
              {offer.bill?.description?.[lang]}
            </TarvikText>
          )}
        </View>
        <View style={[styles.block, styles.fee]}>
          <View style={styles.feeTexts}>
            <Heading>{strings('bid_submission_fee')}</Heading>
            <TarvikText type="caption-1" color={colors.GRAY_05}>
              {`* ${strings('bid_submission_fee_desc')}`}
            </TarvikText>
          </View>
          <TarvikText type="subtitle-3" color={colors.PRIMARY}>
            {inRiyals(details.participation_fee)}
          </TarvikText>
        </View>
        <TarvikCheckbox
          value={hasAgreed}
          onValueChange={setHasAgreed}
          disabled={!offer.bill || Boolean(offer.error) || Number(offer.amount) < details.min_offer_amount}
          containerStyle={spacing.mx1}
        >
          <TarvikText type="body-2">
            {strings('agree_to')}
            <TarvikText type="body-2" fontWeight="regular" onPress={() => openUrl(appConfig.termsUrl)}>
              {` ${strings('offer_terms')} `}
            </TarvikText>
            {strings('quick_sale_service')}
          </TarvikText>
        </TarvikCheckbox>
      </ScrollView>
      <SubmitButton
        title={strings(details.user_offer ? 'edit_offer' : 'make_purchase_offer')}
        disabled={!hasAgreed || offer.isUnchanged}
        loading={isPending}
        onPress={submit}
      />
    </KeyboardAvoidingView>
  );
}

export function ListingBiddingOfferScreen() {
  const { listing } = useAppRoute<'ListingBiddingOfferScreen'>().params;
  const { biddingDetails } = useListingBidding(listing);
  return (
    <AppLayout headerText={strings('make_purchase_offer')}>
      {biddingDetails ? <OfferForm listing={listing} details={biddingDetails} /> : <Loader overlay />}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  page: { paddingBottom: 24 },
  block: { ...spacing.px4, ...spacing.pb4, gap: 8 },
  bill: { backgroundColor: colors.GRAY_01, ...rounded.sm, ...spacing.p3 },
  fee: { flexDirection: 'row', alignItems: 'center' },
  feeTexts: { flex: 1 },
});

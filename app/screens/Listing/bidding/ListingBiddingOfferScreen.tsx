import { useFocusEffect } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { transactionTypes } from '@/app/api/payments';
import { AppLayout } from '@/app/components';
import {
  FormAmountInput,
  FormCheckbox,
  FormScreen,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { noop, openUrl } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { formatRiyals, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, Loader, rounded, spacing, TarvikText } from '@/ui-kit';
import { ListingBiddingSection } from './ListingBiddingSection';
import { type BiddingDetails, getBiddingOfferBill, sendBiddingOfferOtp } from './operations';
import { useListingBidding } from './useListingBidding';

const Heading = ({ children }: { children: string }) => <TarvikText type="subtitle-3">{children}</TarvikText>;

// Puts each item of the terms on its own line. The server sends one text with a hyphen before each item.
const formatTerms = (terms: string) => terms.replace(/\s*-\s*/g, '\n- ').trim();

function useOfferForm(listing: ShownListing, details: BiddingDetails) {
  const { navigate } = useAppNavigation();
  const { refetch } = useListingBidding(listing);
  const endForm = useShowSuccessAndLeaveForm();
  const { listing_bidding_id, min_offer_amount: minAmount, participation_fee, user_offer } = details;
  const previousAmount = user_offer?.offer_amount || undefined;
  const isTooLow = (amount = 0) => amount <= minAmount;

  const form = useForm({
    key: ['sendBiddingOfferOtp', listing.id],
    mode: 'onTouched',
    defaultValues: { amount: undefined as number | undefined, hasAgreed: false },
    stored: { amount: previousAmount },
    submit: async ({ amount }) => {
      if (previousAmount) {
        await sendBiddingOfferOtp({ listing_bidding_id });
        return navigate('BiddingOfferOtpScreen', { listing, newOfferAmount: String(amount) });
      }
      navigate('PaymentMethodScreen', {
        pkg: {
          type_id: transactionTypes.biddingParticipation,
          value: participation_fee,
          other: { listing_bidding_id, offer_amount: amount },
        },
        showWireTransfer: false,
        // Stops the payment if the user has already paid this fee from another screen.
        objection: async () => {
          const { data }: { data?: BiddingDetails | null } = await refetch({ throwOnError: true });
          if (!data?.user_offer) return undefined;
          const reason = `${strings('bid_submission_fee')}: ${strings('bid_submission_fee_paid')}`;
          return { reason, onRead: noop };
        },
        onSuccess: () => endForm('offer_submitted'),
      });
    },
  });

  function getAmountError(amount?: number) {
    if (isTooLow(amount)) return strings('make_offer_error', { amount: minAmount });
    return amount === previousAmount && strings('offer_is_same_as_previous');
  }

  const amount = form.watch('amount');
  const hasAmountError = Boolean(form.formState.errors.amount);
  const mustUncheckTerms = hasAmountError && isTooLow(amount);
  const { setValue } = form;
  useEffect(() => {
    if (mustUncheckTerms) setValue('hasAgreed', false);
  }, [mustUncheckTerms, setValue]);

  return {
    form,
    getAmountError,
    isUnchanged: amount === previousAmount,
    cannotAgree: hasAmountError || isTooLow(amount),
  };
}

function OfferForm({ listing, details }: { listing: ShownListing; details: BiddingDetails }) {
  const { form, getAmountError, isUnchanged, cannotAgree } = useOfferForm(listing, details);
  const bill = useMutation({ mutationKey: ['getBiddingOfferBill'], mutationFn: getBiddingOfferBill });
  const { listing_bidding_id } = details;
  // The fee is charged for the first offer only, so an existing offer means that the fee is paid.
  const isFeePaid = Boolean(details.user_offer);
  const { lang } = appConfig;
  const terms = details.terms?.[lang];
  const description = bill.data?.description?.[lang];
  // Blurs the amount input when the keyboard closes, because the input's `onBlur` loads the bill. Android's
  // back key closes the keyboard without blurring the input.
  useFocusEffect(
    useCallback(() => {
      const subscription = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
      return () => subscription.remove();
    }, []),
  );

  return (
    <FormScreen
      form={form}
      title={strings('make_purchase_offer')}
      submitTitle={strings(isFeePaid ? 'edit_offer' : 'make_purchase_offer')}
      disabled={!form.watch('hasAgreed') || isUnchanged}
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.page}
    >
      <ListingBiddingSection listing={listing} />
      {Boolean(terms) && (
        <View style={styles.block}>
          <Heading>{strings('terms_of_service')}</Heading>
          <TarvikText type="body-2">{formatTerms(terms ?? '')}</TarvikText>
        </View>
      )}
      <View style={styles.block}>
        <Heading>{strings('make_purchase_offer')}</Heading>
        <FormAmountInput
          form={form}
          name="amount"
          accessibilityLabel={strings('make_purchase_offer')}
          valueLabel={strings('riyals')}
          check={getAmountError}
          onBlur={() => bill.mutate({ offer_amount: form.getValues('amount') ?? 0, listing_bidding_id })}
        />
        {bill.isPending && <Loader />}
        {Boolean(description) && (
          <TarvikText type="body-2" containerStyle={styles.bill}>
            {description}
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
        <View style={styles.amount}>
          <TarvikText type="subtitle-3" color={isFeePaid ? colors.GRAY_05 : colors.PRIMARY}>
            {formatRiyals(details.participation_fee)}
          </TarvikText>
          {isFeePaid && (
            <TarvikText type="body-3" fontWeight="medium" color={colors.PRIMARY}>
              {strings('bid_submission_fee_paid')}
            </TarvikText>
          )}
        </View>
      </View>
      <FormCheckbox
        form={form}
        name="hasAgreed"
        disabled={!bill.data || cannotAgree}
        containerStyle={spacing.mx3}
      >
        <TarvikText type="body-2">
          {strings('agree_to')}
          <TarvikText type="body-2" fontWeight="regular" onPress={() => openUrl(appConfig.termsUrl)}>
            {` ${strings('offer_terms')} `}
          </TarvikText>
          {strings('quick_sale_service')}
        </TarvikText>
      </FormCheckbox>
    </FormScreen>
  );
}

export function ListingBiddingOfferScreen() {
  const { listing } = useAppRoute<'ListingBiddingOfferScreen'>().params;
  const { biddingDetails } = useListingBidding(listing);
  if (biddingDetails) return <OfferForm listing={listing} details={biddingDetails} />;
  return (
    <AppLayout headerText={strings('make_purchase_offer')}>
      <Loader overlay />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  block: { ...spacing.px4, ...spacing.pb4, gap: 8 },
  bill: { backgroundColor: colors.GRAY_01, ...rounded.sm, ...spacing.p3 },
  fee: { flexDirection: 'row', alignItems: 'center' },
  feeTexts: { flex: 1 },
  amount: { alignItems: 'flex-end' },
});

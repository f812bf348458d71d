import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, TarvikButton, TarvikText } from '@/ui-kit';
import { FloatingBar } from '../reservation/FloatingBar';
import { useCountdownTo, useListingBidding } from './useListingBidding';

function BiddingBar({ listing }: { listing: ShownListing }) {
  const { navigate } = useAppNavigation();
  const { user, isListingOwner, isIamVerified } = useUser();
  const { biddingDetails, userOffer, hasEnded } = useListingBidding(listing);
  const timeLeft = useCountdownTo(hasEnded ? undefined : biddingDetails?.sale_end_date);
  const isOwner = isListingOwner(listing);

  const getTitleKey = () => {
    if (isOwner) return 'browse_offer';
    if (hasEnded) return 'offer_ended';
    return userOffer ? 'edit_offer' : 'make_purchase_offer';
  };

  function open() {
    if (isOwner) return navigate('ListingBiddingOffersListScreen', { listing });
    if (!user) return navigate('LoginScreen', { returnTo: 'ListingScreen', returnToParams: { listing } });
    if (isIamVerified) return navigate('ListingBiddingOfferScreen', { listing });
    const verify = () =>
      navigate('IAMLoginScreen', {
        desiredService: 'quick_sale_offer',
        returnTo: 'ListingBiddingOfferScreen',
        returnToParams: { listing },
      });
    showDialog({
      title: strings('iam_verified_error'),
      cancelable: true,
      buttons: {
        positive: { text: strings('verify_now'), onPress: verify },
        neutral: { text: strings('cancel') },
      },
    });
  }

  return (
    <FloatingBar>
      <View style={styles.time}>
        <TarvikText type="body-3" fontWeight="regular" numberOfLines={3}>
          {hasEnded ? strings('offer_ended') : strings('offers_end_text', timeLeft).replace('\n ', '\n')}
        </TarvikText>
      </View>
      <TarvikButton
        color="highlight"
        title={strings(getTitleKey())}
        disabled={hasEnded && !isOwner}
        onPress={open}
        containerStyle={styles.button}
      />
    </FloatingBar>
  );
}

export const ListingBiddingFooter = ({ listing }: { listing: ShownListing }) =>
  listing.biddable ? <BiddingBar key={listing.id} listing={listing} /> : null;

const styles = StyleSheet.create({
  time: { width: '50%' },
  button: { flexShrink: 1, maxWidth: 150, minHeight: 54, paddingHorizontal: 8 },
});

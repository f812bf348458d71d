import { View } from 'react-native';
import { verifyIdentity } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { spacing, TarvikButton, TarvikText } from '@/ui-kit';

/** Explains what a unique listing is, and offers the next step to get this status. */
export function ListingVerificationInfoModal({
  listing,
  listingDetails,
}: ModalParamList['listing-verification-info']) {
  const { navigate } = useAppNavigation();
  // Office members don't get `listingDetails`, so `listing.verified` is used for them.
  const isOwnershipVerified = Boolean(
    listingDetails ? listingDetails.verifyingStatus?.ownership : listing.verified,
  );

  const { submit: sendCode, isPending } = useSubmit(['verifyIdentity', listing.id], async () => {
    await verifyIdentity({ listing_id: listing.id });
    navigate('VerifyUniqueListingScreen', { listing });
  });

  return (
    <View style={spacing.px4}>
      <TarvikText>{strings('unique_listing_no_verification_desc')}</TarvikText>
      <TarvikText containerStyle={spacing.my3}>
        {strings(
          isOwnershipVerified
            ? 'unique_listing_with_verification_approve_absher'
            : 'unique_listing_no_verification',
        )}
      </TarvikText>
      <TarvikButton
        title={strings(
          isOwnershipVerified
            ? 'unique_listing_with_verification_continue'
            : 'unique_listing_no_verification_verify',
        )}
        loading={isPending}
        onPress={isOwnershipVerified ? sendCode : () => navigate('ListingVerificationScreen', { listing })}
      />
    </View>
  );
}

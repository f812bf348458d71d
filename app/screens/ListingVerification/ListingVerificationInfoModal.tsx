import { View } from 'react-native';
import { verifyIdentity } from '@/app/api/listing';
import { useOrder } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { useAppDispatch } from '@/app/core/store';
import { useIsStillShown } from '@/app/screens/Listing';
import { closeGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikButton, TarvikText } from '@/ui-kit';

/** What a unique listing is, and the next step towards it. */
export function ListingVerificationInfoModal({
  listing,
  listingDetails,
}: ModalParamList['listing-verification-info']) {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const isStillShown = useIsStillShown(listing.id);
  const isOwnershipVerified = Boolean(listingDetails?.verifyingStatus?.ownership);

  function open(screen: 'VerifyUniqueListingScreen' | 'ListingVerificationScreen') {
    dispatch(closeGlobalModal());
    navigate(screen, { listing });
  }

  // Closed before its answer, the drawer would open the next step over another listing.
  const { order: sendCode, isPending } = useOrder('verifyIdentity', async () => {
    if (!(await verifyIdentity({ listing_id: listing.id }))) return showFailure(strings('unknown_error'));
    if (isStillShown()) open('VerifyUniqueListingScreen');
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
        onPress={isOwnershipVerified ? sendCode : () => open('ListingVerificationScreen')}
      />
    </View>
  );
}

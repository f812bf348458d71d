/*
 * Shows a card with the monthly price of a listing's rent plan and a button that opens the intro
 * screen for that listing. It renders nothing for a listing without a price or for the listing's
 * owner.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { numberWithCommas, type ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikButton, TarvikText } from '@/ui-kit';

/** Offers tenants a plan to pay the annual rent in monthly payments. */
export function UserRentPayLaterButton({ listing }: { listing: ShownListing }) {
  // Both hooks run before the early return, because React needs the same hooks in the same order
  // on each render.
  const { navigate } = useAppNavigation();
  const { isListingOwner } = useUser();
  const price = listing.rnpl_monthly_price;
  // A price of null, undefined or 0 hides the offer.
  if (!price || isListingOwner(listing)) return null;
  // The price is rounded up, so the card doesn't show less than the real amount: 1250.2 becomes
  // 1251.
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <TarvikText type="body-2" fontWeight="semiBold">
          {strings('rnpl_offer_title')}
        </TarvikText>
        <TarvikText type="body-3" color={colors.GRAY_06}>
          {strings('rnpl_offer_amount', { amount: numberWithCommas(Math.ceil(price)) })}
        </TarvikText>
      </View>
      <TarvikButton
        title={strings('rent_now')}
        onPress={() => navigate('RNPLUserIntroScreen', { listing })}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.PRIMARY,
    backgroundColor: colors.PRIMARY_01,
    ...rounded.md,
  },
  texts: { flex: 1, gap: 2 },
  button: { paddingHorizontal: 16 },
});

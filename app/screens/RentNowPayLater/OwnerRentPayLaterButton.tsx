import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, rounded, showDialog, TarvikText } from '@/ui-kit';

interface OwnerRentPayLaterButtonProps {
  listing: ShownListing;
  /** Keys of the fields that the listing's category has. */
  fields: readonly string[];
}

/** Button for owners that opens the service which pays them the rent in advance. */
export function OwnerRentPayLaterButton({ listing, fields }: OwnerRentPayLaterButtonProps) {
  const { navigate } = useAppNavigation();
  const { isListingOwner } = useUser();
  if (!listing.published || !isListingOwner(listing) || !fields.includes('price_12_payments')) return null;
  const isActive = Boolean(listing.rnpl_monthly_price);
  const Arrow = isRightToLeft() ? ChevronLeft : ChevronRight;
  const open = () =>
    isActive
      ? showDialog({
          message: strings('rnpl_service_activated'),
          cancelable: true,
          buttons: { positive: { text: strings('close') } },
        })
      : navigate('RNPLActivationScreen', { listing });

  return (
    <BaseTarvikPressable onPress={open} containerStyle={styles.card} style={styles.row}>
      <HandCoins width={28} height={28} color={colors.PRIMARY} />
      <View style={styles.texts}>
        <TarvikText type="body-2" fontWeight="semiBold">
          {strings('collect_rent_via_tarvik')}
        </TarvikText>
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {strings('collect_rent_tarvik_caption')}
        </TarvikText>
      </View>
      <View style={[styles.chip, isActive && styles.active]}>
        <TarvikText type="caption-1" color={isActive ? colors.PRIMARY_07 : colors.GRAY_05}>
          {strings(isActive ? 'enabled' : 'not_enabled')}
        </TarvikText>
      </View>
      <Arrow width={20} height={20} color={colors.GRAY_04} />
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: colors.GRAY_02, backgroundColor: colors.WHITE, ...rounded.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  texts: { flex: 1, gap: 2 },
  chip: { paddingHorizontal: 8, paddingVertical: 3, backgroundColor: colors.GRAY_01, ...rounded.sm },
  active: { backgroundColor: colors.PRIMARY_01 },
});

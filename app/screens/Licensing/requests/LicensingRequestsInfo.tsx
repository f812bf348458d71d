import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, border, colors, rounded, TarvikText } from '@/ui-kit';
import type { useFirstLicensingRequests } from './useFirstLicensingRequests';

interface LicensingRequestsInfoProps {
  requests: ReturnType<typeof useFirstLicensingRequests>;
  style?: StyleProp<ViewStyle>;
}

/** Shows a notice on the map for each ad license request that the user still has to complete. */
export function LicensingRequestsInfo({ requests, style }: LicensingRequestsInfoProps) {
  const { navigate } = useAppNavigation();
  return (
    <View style={[styles.notes, style]} pointerEvents="box-none">
      {requests.map(({ id, listing_id }) => (
        <BaseTarvikPressable
          key={id}
          accessibilityLabel={strings('complete_licensing_request', { listingId: listing_id })}
          onPress={() => navigate('LicensingRequestsScreen', { listingId: listing_id })}
          containerStyle={styles.note}
          style={styles.row}
        >
          <TriangleAlert size={20} color={colors.YELLOW_05} />
          <TarvikText type="body-3" containerStyle={styles.text}>
            {strings('complete_licensing_request', { listingId: '' })}
            <TarvikText type="body-3" color={colors.BLUE_05}>
              {listing_id}
            </TarvikText>
          </TarvikText>
        </BaseTarvikPressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  notes: { gap: 4 },
  note: { ...rounded.xs, ...border.gray_2, borderWidth: 1, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 6 },
  text: { flex: 1 },
});

import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, spacing, TarvikText, TarvikTextButton } from '@/ui-kit';

export function ExpiredLicenseNotice({ listing }: { listing: ShownListing }) {
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.box}>
      <TriangleAlert size={22} color={colors.RED} />
      <View style={styles.texts}>
        <TarvikText type="body-2" fontWeight="semiBold" color={colors.RED}>
          {strings('expired_license_caption_1')}
        </TarvikText>
        <TarvikText type="body-3" color={colors.RED}>
          {strings('expired_license_caption_2')}
        </TarvikText>
        <TarvikTextButton
          title={strings('click_here')}
          onPress={() => navigate('ReplicateRegaIDScreen', { listing })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...spacing.mt3,
    ...spacing.p3,
    ...rounded.sm,
    flexDirection: 'row',
    gap: 10,
    backgroundColor: colors.RED_01,
  },
  texts: { flex: 1, gap: 2 },
});

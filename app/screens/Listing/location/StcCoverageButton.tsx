import RadioTower from 'lucide-react-native/icons/radio-tower';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { settings } from '@/app/core/settings';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, border, colors } from '@/ui-kit';

/** Opens the web page that lists the mobile operator's stores. */
export function StcCoverageButton() {
  const open = () => {
    const language = appConfig.lang === 'ar' ? 'arabic' : 'english';
    openUrl(`${settings.mobileOperatorUrl}/wps/wcm/connect/${language}/helpAndSupport/storelocator`);
  };
  return (
    <BaseTarvikPressable
      containerStyle={styles.button}
      accessibilityRole="button"
      accessibilityLabel={strings('stc_coverage')}
      onPress={open}
    >
      <View style={styles.icon}>
        <RadioTower size={30} color={colors.BLUE_10} strokeWidth={1.5} />
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  button: { ...border.md, borderColor: colors.GRAY_02, borderRadius: 12, backgroundColor: colors.WHITE },
  icon: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});

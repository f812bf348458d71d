import Languages from 'lucide-react-native/icons/languages';
import { StyleSheet } from 'react-native';
import { logUserAction } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { BaseTarvikPressable, colors, rounded, TarvikText } from '@/ui-kit';
import { getOtherLanguage, toggleLanguage } from './toggleLanguage';

function onChangeLanguage() {
  logUserAction('change_language', { to: getOtherLanguage() });
  toggleLanguage();
}

export function LanguageSwitch() {
  const name = appConfig.lang === 'ar' ? 'English' : 'العربية';
  return (
    <BaseTarvikPressable
      accessibilityLabel={name}
      onPress={onChangeLanguage}
      containerStyle={rounded.sm}
      style={styles.row}
    >
      <TarvikText type="body-2" fontWeight="regular" color={colors.PRIMARY_07}>
        {name}
      </TarvikText>
      <Languages size={20} color={colors.PRIMARY_07} />
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 8 },
});

import { StyleSheet } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { BaseTarvikPressable, colors, type IconComponent, rounded, TarvikText } from '@/ui-kit';

interface WideButtonProps {
  icon: IconComponent;
  text: TranslationKey;
  onPress: () => void;
}

export const WideButton = ({ icon: Icon, text, onPress }: WideButtonProps) => (
  <BaseTarvikPressable
    accessibilityRole="button"
    onPress={onPress}
    containerStyle={styles.button}
    style={styles.content}
  >
    <Icon width={30} height={30} color={colors.GRAY_05} strokeWidth={1.5} />
    <TarvikText fontWeight="regular">{strings(text)}</TarvikText>
  </BaseTarvikPressable>
);

const styles = StyleSheet.create({
  button: { ...rounded.md, borderWidth: 1, borderColor: colors.GRAY_02, backgroundColor: colors.WHITE },
  content: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
});

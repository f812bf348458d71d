import { StyleSheet, View } from 'react-native';
import { BaseTarvikPressable, colors, type IconComponent, rounded, TarvikText } from '@/ui-kit';

interface ServiceMyAdsButtonProps {
  title: string;
  icon: IconComponent;
  onPress: () => void;
}

/** Button with an icon and a title. All buttons in a row have the same width. */
export const ServiceMyAdsButton = ({ title, icon: Icon, onPress }: ServiceMyAdsButtonProps) => (
  <BaseTarvikPressable
    accessibilityRole="button"
    accessibilityLabel={title}
    onPress={onPress}
    containerStyle={styles.button}
    style={styles.row}
  >
    <View style={styles.icon}>
      <Icon width={16} height={16} color={colors.PRIMARY} />
    </View>
    <TarvikText type="body-3" containerStyle={styles.title}>
      {title}
    </TarvikText>
  </BaseTarvikPressable>
);

const styles = StyleSheet.create({
  button: {
    ...rounded.md,
    flex: 1,
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.GRAY_01,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  icon: {
    ...rounded.sm,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
  title: { flexShrink: 1 },
});

import { StyleSheet, View } from 'react-native';
import {
  BaseTarvikPressable,
  colors,
  type IconComponent,
  rounded,
  TarvikIconContainer,
  TarvikText,
} from '@/ui-kit';

interface ContactUsItemProps {
  title: string;
  subtitle: string;
  icon: IconComponent;
  onPress: () => void;
}

export function ContactUsItem({ title, subtitle, icon, onPress }: ContactUsItemProps) {
  return (
    <BaseTarvikPressable
      accessibilityLabel={`${title}, ${subtitle}`}
      onPress={onPress}
      containerStyle={styles.card}
    >
      <View style={styles.row}>
        <TarvikIconContainer
          icon={icon}
          iconSize={20}
          iconColor={colors.PRIMARY}
          width={40}
          height={40}
          backgroundColor={colors.GRAY_01}
          shadow="none"
        />
        <View style={styles.texts}>
          <TarvikText type="body-3" fontWeight="medium">
            {title}
          </TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {subtitle}
          </TarvikText>
        </View>
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: { ...rounded.md, borderWidth: 1, borderColor: colors.GRAY_02, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, pointerEvents: 'none' },
  texts: { flex: 1 },
});

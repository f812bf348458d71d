import { StyleSheet, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { BaseTarvikPressable, colors, type IconComponent, rounded, TarvikText } from '@/ui-kit';

export interface Choice {
  icon: IconComponent;
  title: TranslationKey;
  description: TranslationKey;
  onPress: () => void;
}

export function ChoiceCard({ icon: Icon, title, description, onPress }: Choice) {
  return (
    <BaseTarvikPressable
      accessibilityLabel={`${strings(title)}, ${strings(description)}`}
      onPress={onPress}
      containerStyle={styles.card}
      style={styles.row}
    >
      <View style={styles.icon}>
        <Icon width={24} height={24} color={colors.PRIMARY} />
      </View>
      <View style={styles.texts}>
        <TarvikText type="subtitle-3">{strings(title)}</TarvikText>
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {strings(description)}
        </TarvikText>
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...rounded.md,
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  icon: { ...rounded.sm, padding: 10, backgroundColor: colors.PRIMARY_01 },
  texts: { flex: 1, gap: 2 },
});

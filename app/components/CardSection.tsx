import { StyleSheet, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, type IconComponent, TarvikText } from '@/ui-kit';
import { SectionCard } from './SectionCard';

export interface CardRow {
  label: TranslationKey;
  description?: TranslationKey;
  isWarning?: boolean;
  onPress: () => void;
}

export interface CardSectionProps {
  title?: TranslationKey;
  icon?: IconComponent;
  rows: CardRow[];
}

/** Shows a heading and a box with pressable rows. */
export function CardSection({ title, icon: Icon, rows }: CardSectionProps) {
  return (
    <View>
      {title && (
        <View style={styles.heading}>
          {Icon && <Icon width={18} height={18} color={colors.GRAY_05} />}
          <TarvikText type="subtitle-3">{strings(title)}</TarvikText>
        </View>
      )}
      <View style={styles.box}>
        {rows.map(({ label, description, isWarning, onPress }, index) => (
          <SectionCard
            key={label}
            title={strings(label)}
            description={description && strings(description)}
            showArrow
            onPress={onPress}
            style={index > 0 && styles.line}
            textStyle={{ color: isWarning ? colors.RED : colors.GRAY_06 }}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 6, paddingHorizontal: 4 },
  box: {
    overflow: 'hidden',
    borderColor: colors.GRAY_02,
    borderRadius: 12,
    borderWidth: 1,
    backgroundColor: colors.WHITE,
  },
  line: { borderTopColor: colors.GRAY_01, borderTopWidth: 1 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, type IconComponent, rounded, TarvikRadioButton, TarvikText } from '@/ui-kit';

interface PaymentMethodOptionProps {
  title: string;
  caption?: string;
  icon: IconComponent;
  selected: boolean;
  onSelect: () => void;
  /** Rendered below the radio button, outside its pressable area. */
  children?: ReactNode;
}

/** Radio button for one payment method. */
export function PaymentMethodOption({
  title,
  caption,
  icon: Icon,
  selected,
  onSelect,
  children,
}: PaymentMethodOptionProps) {
  return (
    <View style={[styles.box, selected && styles.selected]}>
      <TarvikRadioButton
        accessibilityLabel={[title, caption].filter(Boolean).join(', ')}
        value={selected}
        onValueChange={onSelect}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            <TarvikText type="subtitle-3">{title}</TarvikText>
            {caption && (
              <TarvikText type="body-3" color={colors.GRAY_05}>
                {caption}
              </TarvikText>
            )}
          </View>
          <Icon width={28} height={28} color={selected ? colors.PRIMARY : colors.GRAY_04} />
        </View>
      </TarvikRadioButton>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.WHITE,
    borderWidth: 1.5,
    borderColor: colors.GRAY_02,
    paddingHorizontal: 8,
    ...rounded.md,
  },
  selected: { borderColor: colors.PRIMARY },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 14 },
  texts: { flex: 1, gap: 2 },
});

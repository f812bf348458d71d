import { StyleSheet, View } from 'react-native';
import { BaseTarvikPressable, colors, rounded, TarvikText } from '@/ui-kit';
import type { SavedCard } from '../operations';
import { CardBrand } from './CardBrand';
import { formatCardEnding } from './formatCardEnding';

interface PaymentCardProps {
  card: SavedCard;
  isSelected: boolean;
  setSelected: (card: SavedCard) => void;
}

export function PaymentCard({ card, isSelected, setSelected }: PaymentCardProps) {
  return (
    <BaseTarvikPressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => setSelected(card)}
      containerStyle={[styles.box, isSelected && styles.selected]}
      style={styles.row}
    >
      <View style={styles.texts}>
        <TarvikText type="body-2" fontWeight="regular">
          {formatCardEnding(card)}
        </TarvikText>
        <TarvikText type="caption-1" color={colors.GRAY_05} containerStyle={styles.name}>
          {card.card_name || card.card_type}
        </TarvikText>
      </View>
      <CardBrand type={card.card_type} />
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 2, borderColor: colors.GRAY_02, backgroundColor: colors.WHITE, ...rounded.md },
  selected: { borderColor: colors.PRIMARY },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, padding: 12 },
  texts: { flexShrink: 1 },
  name: { alignSelf: 'flex-end' },
});

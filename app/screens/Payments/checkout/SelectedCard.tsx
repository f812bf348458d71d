import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, TarvikText, TarvikTextButton } from '@/ui-kit';
import { CardBrand } from '../card/CardBrand';
import { formatCardEnding } from '../card/formatCardEnding';
import type { SavedCard } from '../operations';

interface SelectedCardProps {
  card: SavedCard;
  onChange: () => void;
}

/** Shows the saved card that will be charged, with a button to choose another card. */
export function SelectedCard({ card, onChange }: SelectedCardProps) {
  return (
    <View style={styles.row}>
      <CardBrand type={card.card_type || 'VISA'} />
      <TarvikText type="body-2" containerStyle={styles.text}>
        {formatCardEnding(card)}
      </TarvikText>
      <TarvikTextButton title={strings('change')} onPress={onChange} containerStyle={styles.change} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_01,
  },
  text: { flex: 1 },
  change: { alignSelf: 'center' },
});

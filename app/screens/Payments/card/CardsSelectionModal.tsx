import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { BottomDrawer, TarvikButton } from '@/ui-kit';
import type { SavedCard } from '../operations';
import { PaymentCard } from './PaymentCard';
import { getCardKey } from './useSavedCards';

interface CardsSelectionModalProps {
  paymentCards: SavedCard[];
  visible: boolean;
  selectedCard?: SavedCard;
  onSelect: (card: SavedCard) => void;
  onAdd: () => void;
  onDismiss: () => void;
}

export function CardsSelectionModal({
  paymentCards,
  visible,
  selectedCard,
  onSelect,
  onAdd,
  onDismiss,
}: CardsSelectionModalProps) {
  return (
    <BottomDrawer visible={visible} title={strings('select_card')} onDismiss={onDismiss}>
      <View style={styles.list}>
        {paymentCards.map((card) => (
          <PaymentCard
            key={getCardKey(card)}
            card={card}
            isSelected={selectedCard !== undefined && getCardKey(card) === getCardKey(selectedCard)}
            setSelected={onSelect}
          />
        ))}
        <TarvikButton type="outline" icon={Plus} title={strings('add_new_card')} onPress={onAdd} />
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 10 } });

/*
 * Shows one contract type as a radio option with its icon, price, title and one feature. It holds
 * no state: the parent says whether it is selected and hears about presses through onPress.
 */
import { StyleSheet } from 'react-native';
import { formatRiyals } from '@/app/domain';
import { BaseTarvikPressable, colors, getSize, rounded, TarvikText } from '@/ui-kit';
import { type ContractType, iconsMapping } from './contractTypes';

interface ContractTypeCardProps {
  /**
   * Chooses the icon and is handed back to onPress, so one handler can serve several cards.
   */
  contractType: ContractType;
  /** In riyals. */
  price: number;
  title: string;
  /**
   * May be missing; it is then left out of the accessible label too.
   */
  feature?: string;
  selected: boolean;
  onPress: (contractType: ContractType) => void;
}

export function ContractTypeCard(props: ContractTypeCardProps) {
  const { contractType, title, feature, selected } = props;
  const Icon = iconsMapping[contractType];
  // Formatted once for both the visible text and the label.
  const price = formatRiyals(props.price);
  // Screen readers get one label for the card. Filtering out empty parts avoids a trailing comma
  // when there is no feature.
  return (
    <BaseTarvikPressable
      accessibilityRole="radio"
      aria-checked={selected}
      accessibilityLabel={[title, price, feature].filter(Boolean).join(', ')}
      onPress={() => props.onPress(contractType)}
      rippleColor={colors.PRIMARY_01}
      rippleForeground={false}
      containerStyle={[styles.card, selected && styles.selected]}
      style={styles.content}
    >
      <Icon width={28} height={28} color={colors.PRIMARY} />
      <TarvikText type="body-2" fontWeight="medium" color={colors.BLUE}>
        {price}
      </TarvikText>
      <TarvikText type="body-3" fontWeight="medium" textAlign="center">
        {title}
      </TarvikText>
      <TarvikText type="body-3" color={colors.GRAY_05} textAlign="center" numberOfLines={2}>
        {feature}
      </TarvikText>
    </BaseTarvikPressable>
  );
}

/**
 * The border is 2 wide in both states, so selecting a card changes its colors without moving the
 * content.
 */
const styles = StyleSheet.create({
  card: {
    ...rounded.md,
    flex: 1,
    borderWidth: 2,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
  },
  selected: { borderColor: colors.PRIMARY, backgroundColor: colors.PRIMARY_01 },
  content: {
    flexGrow: 1,
    minHeight: getSize(162, 120).height,
    alignItems: 'center',
    justifyContent: 'space-around',
    padding: 8,
  },
});

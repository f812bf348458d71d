/*
 * Draws one category as a radio button, with the name and icon in the same colour. It keeps no
 * state: the parent decides which row is chosen and which is shaded.
 */
import House from 'lucide-react-native/icons/house';
import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, colors, TarvikText } from '@/ui-kit';

interface CategoryRowProps {
  name: string;
  isChosen: boolean;
  isShaded: boolean;
  onPress: () => void;
}

export function CategoryRow({ name, isChosen, isShaded, onPress }: CategoryRowProps) {
  const color = isChosen ? colors.WHITE : colors.GRAY_06;
  // Shading is for rows that aren't chosen. A chosen row is drawn in the primary colour, whether
  // `isShaded` is true or not.
  const background = isShaded ? colors.GRAY_01 : colors.WHITE;
  return (
    <BaseTarvikPressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      accessibilityLabel={name}
      onPress={onPress}
      containerStyle={{ backgroundColor: isChosen ? colors.PRIMARY : background }}
      style={styles.row}
    >
      <TarvikText color={color} fontWeight="regular">
        {name}
      </TarvikText>
      <House size={26} color={color} strokeWidth={1.5} />
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 12 },
});

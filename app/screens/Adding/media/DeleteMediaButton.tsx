import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, colors, rounded, shadows } from '@/ui-kit';

export const DeleteMediaButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <BaseTarvikPressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    hitSlop={6}
    containerStyle={styles.corner}
    style={styles.circle}
  >
    <Trash size={18} color={colors.RED_05} />
  </BaseTarvikPressable>
);

const styles = StyleSheet.create({
  corner: {
    ...rounded.circle,
    ...shadows.xs,
    position: 'absolute',
    top: 8,
    end: 8,
    backgroundColor: colors.WHITE,
  },
  circle: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});

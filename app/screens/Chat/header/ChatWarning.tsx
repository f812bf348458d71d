import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { colors, TarvikShadow, TarvikText } from '@/ui-kit';

export function ChatWarning() {
  const warning = useAppSelector((state) => state.chat.warning);
  if (!warning) return null;
  return (
    <TarvikShadow size="lg" containerStyle={styles.card}>
      <TriangleAlert size={25} color={colors.YELLOW_05} />
      <TarvikText type="body-3" containerStyle={styles.text}>
        {warning}
      </TarvikText>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: '14%',
    alignSelf: 'center',
    width: '90%',
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.GRAY_01,
    pointerEvents: 'none',
  },
  text: { flex: 1 },
});

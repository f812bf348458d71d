import { StyleSheet, View } from 'react-native';
import { colors, type IconDrawing } from '@/ui-kit';
import { SectionCard } from './SectionCard';

interface EntryCardProps {
  title: string;
  description: string;
  icon: IconDrawing;
  onPress: () => void;
}

/** The way into a service, as wide as the page. */
export function EntryCard({ icon: Icon, ...card }: EntryCardProps) {
  return (
    <SectionCard
      {...card}
      showArrow
      style={styles.card}
      icon={
        <View style={styles.icon}>
          <Icon width={22} height={22} color={colors.PRIMARY} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { borderColor: colors.GRAY_02, borderRadius: 12, borderWidth: 1, backgroundColor: colors.WHITE },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY_01,
  },
});

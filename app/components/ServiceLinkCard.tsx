import { StyleSheet, View } from 'react-native';
import { colors, type IconComponent } from '@/ui-kit';
import { SectionCard } from './SectionCard';

interface ServiceLinkCardProps {
  title: string;
  description: string;
  icon: IconComponent;
  onPress: () => void;
}

/** Shows a full-width card that opens a service. */
export function ServiceLinkCard({ icon: Icon, ...card }: ServiceLinkCardProps) {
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

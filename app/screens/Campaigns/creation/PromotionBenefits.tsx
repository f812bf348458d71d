import Megaphone from 'lucide-react-native/icons/megaphone';
import MousePointerClick from 'lucide-react-native/icons/mouse-pointer-click';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

const benefits = [
  { title: 'special_icon', description: 'special_icon_desc', icon: Megaphone },
  { title: 'special_appearance', description: 'special_appearance_desc', icon: Sparkles },
  { title: 'more_interactions', description: 'more_interactions_desc', icon: MousePointerClick },
] as const;

export const PromotionBenefits = () =>
  benefits.map(({ title, description, icon: Icon }, index) => (
    <View key={title} style={[styles.row, index % 2 === 1 && styles.turned]}>
      <View style={styles.half}>
        <TarvikText type="body-1" fontWeight="medium">
          {strings(title)}
        </TarvikText>
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {strings(description)}
        </TarvikText>
      </View>
      <View style={[styles.half, styles.picture]}>
        <Icon width={44} height={44} color={colors.PRIMARY} />
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  turned: { flexDirection: 'row-reverse' },
  half: { flex: 1, gap: 4 },
  picture: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY_01,
    ...rounded.md,
  },
});

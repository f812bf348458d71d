import Camera from 'lucide-react-native/icons/camera';
import HardHat from 'lucide-react-native/icons/hard-hat';
import Landmark from 'lucide-react-native/icons/landmark';
import RadioTower from 'lucide-react-native/icons/radio-tower';
import Ruler from 'lucide-react-native/icons/ruler';
import Scale from 'lucide-react-native/icons/scale';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Truck from 'lucide-react-native/icons/truck';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, getSize, rounded, TarvikText } from '@/ui-kit';

const rows = [
  [
    { Mark: Landmark, hue: 'BLUE' },
    { Mark: Scale, hue: 'YELLOW' },
    { Mark: Ruler, hue: 'PRIMARY' },
    { Mark: Camera, hue: 'GRAY' },
  ],
  [
    { Mark: HardHat, hue: 'YELLOW' },
    { Mark: RadioTower, hue: 'GRAY' },
    { Mark: ShieldCheck, hue: 'BLUE' },
    { Mark: Truck, hue: 'PRIMARY' },
  ],
] as const;

export function Partners() {
  return (
    <View style={styles.partners}>
      <TarvikText fontWeight="semiBold">{strings('partners')}</TarvikText>
      {rows.map((logos) => (
        <View key={logos[0].hue} style={styles.row}>
          {logos.map(({ Mark, hue }) => (
            <View key={hue} style={styles.tile}>
              <View style={[styles.logo, { backgroundColor: colors[`${hue}_01`] }]}>
                <Mark size={28} strokeWidth={1.5} color={colors[`${hue}_07`]} />
              </View>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const centered = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  partners: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: { ...getSize(75, 75), ...rounded.md, ...centered, backgroundColor: colors.WHITE },
  logo: { ...getSize(60, 60), ...centered, borderRadius: 60 },
});

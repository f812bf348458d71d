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
import { colors, getSize, type IconDrawing, rounded, TarvikText } from '@/ui-kit';

const rows: IconDrawing[][] = [
  [Landmark, Scale, Ruler, Camera],
  [HardHat, RadioTower, ShieldCheck, Truck],
];
const logo = getSize(60, 60);

export function Partners() {
  return (
    <View style={styles.partners}>
      <TarvikText fontWeight="semiBold">{strings('partners')}</TarvikText>
      {rows.map((logos, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change
        <View key={row} style={styles.row}>
          {logos.map((Logo, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: nor do the logos
            <View key={index} style={styles.tile}>
              <Logo {...logo} color={colors.PRIMARY} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  partners: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: {
    ...getSize(75, 75),
    ...rounded.md,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
});

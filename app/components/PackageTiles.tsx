import Boxes from 'lucide-react-native/icons/boxes';
import Gem from 'lucide-react-native/icons/gem';
import Package from 'lucide-react-native/icons/package';
import { StyleSheet, View } from 'react-native';
import { type OfficePackage, readOffer } from '@/app/api/payments';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import type { IconDrawing } from '@/ui-kit';
import { ChoiceTile } from './ChoiceTile';
import type { useMyPackages } from './useMyPackages';

export const packageIcons: readonly IconDrawing[] = [Package, Boxes, Gem];

interface PackageTilesProps extends Pick<ReturnType<typeof useMyPackages>, 'packages' | 'chosen' | 'choose'> {
  iconOf: (one: OfficePackage, order: number) => IconDrawing | undefined;
}

export const PackageTiles = ({ packages, chosen, choose, iconOf }: PackageTilesProps) => (
  <View role="radiogroup" aria-label={strings('subscriptions')} style={styles.tiles}>
    {packages.map((one, order) => (
      <ChoiceTile
        key={one.sub_pkg_type}
        icon={iconOf(one, order)}
        title={readOffer(one.description, appConfig.lang).title}
        isChosen={one === chosen}
        onPress={() => choose(one.sub_pkg_type)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', gap: 8 } });

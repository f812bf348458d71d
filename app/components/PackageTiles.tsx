import Boxes from 'lucide-react-native/icons/boxes';
import Gem from 'lucide-react-native/icons/gem';
import Package from 'lucide-react-native/icons/package';
import { StyleSheet, View } from 'react-native';
import { type OfficePackage, parsePackageDescription } from '@/app/api/payments';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import type { IconComponent } from '@/ui-kit';
import { ChoiceTile } from './ChoiceTile';
import type { useSubscriptionPackageChoice } from './useSubscriptionPackageChoice';

export const packageIcons: readonly IconComponent[] = [Package, Boxes, Gem];

interface PackageTilesProps
  extends Pick<ReturnType<typeof useSubscriptionPackageChoice>, 'packages' | 'chosen' | 'choose'> {
  getIcon: (officePackage: OfficePackage, index: number) => IconComponent | undefined;
}

export const PackageTiles = ({ packages, chosen, choose, getIcon }: PackageTilesProps) => (
  <View role="radiogroup" aria-label={strings('subscriptions')} style={styles.tiles}>
    {packages.map((officePackage, index) => (
      <ChoiceTile
        key={officePackage.sub_pkg_type}
        icon={getIcon(officePackage, index)}
        title={parsePackageDescription(officePackage.description, appConfig.lang).title}
        isChosen={officePackage === chosen}
        onPress={() => choose(officePackage.sub_pkg_type)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', gap: 8 } });

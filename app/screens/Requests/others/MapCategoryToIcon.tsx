import BedDouble from 'lucide-react-native/icons/bed-double';
import Briefcase from 'lucide-react-native/icons/briefcase';
import Building from 'lucide-react-native/icons/building';
import Building2 from 'lucide-react-native/icons/building-2';
import House from 'lucide-react-native/icons/house';
import LandPlot from 'lucide-react-native/icons/land-plot';
import Layers from 'lucide-react-native/icons/layers';
import Tractor from 'lucide-react-native/icons/tractor';
import UserSearchIcon from 'lucide-react-native/icons/user-search';
import Warehouse from 'lucide-react-native/icons/warehouse';
import { StyleSheet, View } from 'react-native';
import { categoriesIds } from '@/app/domain';
import { colors, type IconComponent } from '@/ui-kit';

const categoryIcons: Record<number, IconComponent | undefined> = {
  [categoriesIds.APARTMENT_FOR_RENT]: Building,
  [categoriesIds.APARTMENT_FOR_SALE]: Building,
  [categoriesIds.BUILDING_FOR_SALE]: Building2,
  [categoriesIds.BUILDING_FOR_RENT]: Building2,
  [categoriesIds.FARM_FOR_SALE]: Tractor,
  [categoriesIds.FLOOR_FOR_SALE]: Layers,
  [categoriesIds.SMALL_HOUSE_FOR_SALE]: House,
  [categoriesIds.SMALL_HOUSE_FOR_RENT]: House,
  [categoriesIds.LAND_FOR_SALE]: LandPlot,
  [categoriesIds.LAND_FOR_RENT]: LandPlot,
  [categoriesIds.OFFICE_FOR_RENT]: Briefcase,
  [categoriesIds.ROOM_FOR_RENT]: BedDouble,
  [categoriesIds.WAREHOUSE_FOR_RENT]: Warehouse,
};

export function MapCategoryToIcon({ category }: { category?: number | null }) {
  const Icon = categoryIcons[category ?? 0] ?? UserSearchIcon;
  return (
    <View style={styles.box}>
      <Icon width={38} height={38} color={colors.PRIMARY} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 70,
    height: 70,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY_01,
  },
});

import Bed from 'lucide-react-native/icons/bed-double';
import Briefcase from 'lucide-react-native/icons/briefcase';
import Building from 'lucide-react-native/icons/building';
import Building2 from 'lucide-react-native/icons/building-2';
import Castle from 'lucide-react-native/icons/castle';
import House from 'lucide-react-native/icons/house';
import LandPlot from 'lucide-react-native/icons/land-plot';
import Layers from 'lucide-react-native/icons/layers';
import Sofa from 'lucide-react-native/icons/sofa';
import Store from 'lucide-react-native/icons/store';
import Tent from 'lucide-react-native/icons/tent';
import Tractor from 'lucide-react-native/icons/tractor';
import TreePalm from 'lucide-react-native/icons/tree-palm';
import Warehouse from 'lucide-react-native/icons/warehouse';
import { categoriesIds as ids } from '@/app/domain';
import type { IconComponent } from '@/ui-kit';

const categoriesByIcon: [icon: IconComponent, categories: number[]][] = [
  [Building, [ids.APARTMENT_FOR_RENT, ids.APARTMENT_FOR_SALE]],
  [LandPlot, [ids.LAND_FOR_SALE, ids.LAND_FOR_RENT]],
  [Castle, [ids.VILLA_FOR_SALE, ids.VILLA_FOR_RENT, ids.CHALET_FOR_RENT]],
  [Sofa, [ids.BIG_FLAT_FOR_RENT]],
  [Store, [ids.STORE_FOR_RENT, ids.STORE_FOR_SALE]],
  [House, [ids.SMALL_HOUSE_FOR_SALE, ids.SMALL_HOUSE_FOR_RENT]],
  [TreePalm, [ids.LOUNGE_FOR_SALE, ids.LOUNGE_FOR_RENT, ids.FURNISHED_APARTMENT_FOR_RENT]],
  [Tractor, [ids.FARM_FOR_SALE]],
  [Briefcase, [ids.OFFICE_FOR_RENT]],
  [Warehouse, [ids.WAREHOUSE_FOR_RENT]],
  [Tent, [ids.TENT_FOR_RENT]],
  [Bed, [ids.ROOM_FOR_RENT]],
  [Layers, [ids.FLOOR_FOR_SALE]],
];

export const getCategoryIcon = (category?: number | null) =>
  categoriesByIcon.find(([, categories]) => categories.includes(category ?? 0))?.[0] ?? Building2;

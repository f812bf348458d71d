import Boxes from 'lucide-react-native/icons/boxes';
import Gem from 'lucide-react-native/icons/gem';
import Package from 'lucide-react-native/icons/package';
import type { IconDrawing } from '@/ui-kit';

const icons: Record<number, IconDrawing> = { 1: Package, 2: Boxes, 3: Gem };

export const getPackageIcon = ({ sub_pkg_type }: { sub_pkg_type: number }) => icons[sub_pkg_type] ?? Package;

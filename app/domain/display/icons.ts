import type { LucideIcon } from 'lucide-react-native';
import Bath from 'lucide-react-native/icons/bath';
import BedDouble from 'lucide-react-native/icons/bed-double';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Compass from 'lucide-react-native/icons/compass';
import Eye from 'lucide-react-native/icons/eye';
import FileText from 'lucide-react-native/icons/file-text';
import Hash from 'lucide-react-native/icons/hash';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Layers from 'lucide-react-native/icons/layers';
import LogIn from 'lucide-react-native/icons/log-in';
import MoveHorizontal from 'lucide-react-native/icons/move-horizontal';
import RadioTower from 'lucide-react-native/icons/radio-tower';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Scan from 'lucide-react-native/icons/scan';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Sofa from 'lucide-react-native/icons/sofa';
import Users from 'lucide-react-native/icons/users';

export type DetailIcon = LucideIcon;

const iconsByField = {
  id: Hash,
  last_update: RefreshCw,
  views: Eye,
  stc_coverage: RadioTower,
  area: Scan,
  street_width: MoveHorizontal,
  street_direction: Compass,
  livings: Sofa,
  fl: Layers,
  age: Hourglass,
  wc: Bath,
  bookable_unit_interested_users_count: Users,
  beds: BedDouble,
  rooms: BedDouble,
  master_bedroom_count: BedDouble,
  guestsrooms_count: BedDouble,
  driversrooms_count: BedDouble,
  bedrooms_count: BedDouble,
  type: Building2,
  residential: Building2,
  commercial: Building2,
  commercial_residential: Building2,
};

/** The icons for the details of a listing, by field. */
export const mapFieldsToSvgs: typeof iconsByField & Record<string, DetailIcon | undefined> = iconsByField;

export const mapDailyRentExtendedFieldsToIcons: Record<string, DetailIcon | undefined> = {
  minimum_booking_days: CalendarDays,
  check_in_hour: LogIn,
  insurance: ShieldCheck,
  daily_renting_booking_conditions: FileText,
};

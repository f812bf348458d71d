import CalendarOff from 'lucide-react-native/icons/calendar-off';
import DoorOpen from 'lucide-react-native/icons/door-open';
import Tags from 'lucide-react-native/icons/tags';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { ServiceTile } from './ServiceTile';

interface TileProps {
  listing: ShownListing;
}

export function EditDailyRentalPriceButton({ listing }: TileProps) {
  const { navigate } = useAppNavigation();
  return (
    <ServiceTile
      title="edit_price"
      icon={Tags}
      onPress={() => navigate('EditDailyPricingScreen', { listing })}
    />
  );
}

export function EditReservedDays({ listing }: TileProps) {
  const { navigate } = useAppNavigation();
  return (
    <ServiceTile
      title="reserved_days"
      icon={CalendarOff}
      onPress={() => navigate('OwnerBookingDateSelectionScreen', { listing })}
    />
  );
}

export function EditDailyRentalOptionsButton({ listing }: TileProps) {
  const { navigate } = useAppNavigation();
  return (
    <ServiceTile
      title="arrival_options"
      icon={DoorOpen}
      onPress={() => navigate('BookingArrivalOptionsScreen', { listing })}
    />
  );
}

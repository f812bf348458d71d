import MapPin from 'lucide-react-native/icons/map-pin';
import { View } from 'react-native';
import type { UserSearch } from '@/app/api/requests';
import { HouseMapMarker, ListingTitle, StaticMap } from '@/app/components/listing';
import { hasLocation } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { spacing } from '@/ui-kit';

export function UserSearchLocationMap({ request }: { request: UserSearch }) {
  const { navigate } = useAppNavigation();
  if (!hasLocation(request)) return null;
  const { user_search_id: id, location } = request;
  const title = strings('ad_detail_location_surrounding');
  return (
    <View>
      <ListingTitle>{title}</ListingTitle>
      <View style={spacing.px4}>
        <StaticMap
          key={id}
          title={title}
          location={location}
          onPress={() => navigate('NearbyServicesScreen', { location })}
        >
          <HouseMapMarker id={id} location={location} icon={MapPin} />
        </StaticMap>
      </View>
    </View>
  );
}

import Sparkles from 'lucide-react-native/icons/sparkles';
import { ListingRows, ListNotice } from '@/app/components/listing';
import { useFetchSpecialOffers } from './useFeaturedListings';

export function SpecialOffers() {
  const { listings, request, loadMore } = useFetchSpecialOffers();
  return (
    <ListingRows
      listings={listings}
      request={request}
      loadMore={loadMore}
      backTo="FeaturedListingsScreen"
      empty={<ListNotice icon={Sparkles} />}
    />
  );
}

import Sparkles from 'lucide-react-native/icons/sparkles';
import { ListingRows } from '@/app/components/listing';
import { EmptyStateNotice } from '@/app/components/lists';
import { useFetchSpecialOffers } from './useFeaturedListings';

export const SpecialOffers = () => (
  <ListingRows
    list={useFetchSpecialOffers()}
    backTo="FeaturedListingsScreen"
    empty={<EmptyStateNotice icon={Sparkles} />}
  />
);

import Sparkles from 'lucide-react-native/icons/sparkles';
import { ListingRows } from '@/app/components/listing';
import { ListNotice } from '@/app/components/lists';
import { useFetchSpecialOffers } from './useFeaturedListings';

export const SpecialOffers = () => (
  <ListingRows
    list={useFetchSpecialOffers()}
    backTo="FeaturedListingsScreen"
    empty={<ListNotice icon={Sparkles} />}
  />
);

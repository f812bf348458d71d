import Heart from 'lucide-react-native/icons/heart';
import { checkAuth } from '@/app/components/auth';
import { ListingRows, ListNotice } from '@/app/components/listing';
import { FavoritesMap } from './FavoritesMap';
import { useFetchFavorites } from './useFetchFavorites';

export const MyFavorites = checkAuth(function MyFavorites({ isMapShown }: { isMapShown: boolean }) {
  const favorites = useFetchFavorites({ isMapShown });
  if (isMapShown) {
    return (
      <FavoritesMap
        listings={favorites.favoritesMarkers}
        isLoading={favorites.isFavoritesIDsLoading || favorites.isAllFavLoading}
      />
    );
  }
  return (
    <ListingRows
      listings={favorites.allListings}
      request={favorites.request}
      loadMore={favorites.loadMore}
      backTo="MyFavoritesScreen"
      empty={<ListNotice icon={Heart} />}
    />
  );
});

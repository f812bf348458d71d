import Heart from 'lucide-react-native/icons/heart';
import { checkAuth } from '@/app/components/auth';
import { ListingRows } from '@/app/components/listing';
import { EmptyStateNotice } from '@/app/components/lists';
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
    <ListingRows list={favorites.list} backTo="MyFavoritesScreen" empty={<EmptyStateNotice icon={Heart} />} />
  );
});

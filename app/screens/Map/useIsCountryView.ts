import { useAppSelector } from '@/app/core/store';
import { MAX_SEARCH_SPAN } from '@/app/screens/Search';

/** Returns true if the map is zoomed out so far that it shows regions instead of listings. */
export const useIsCountryView = () =>
  useAppSelector(({ filter: { region } }) => region !== null && region.latitudeDelta > MAX_SEARCH_SPAN);

import { useAppSelector } from '@/app/core/store';

const FARTHEST_SEARCH = 3;

/** From far away the map shows one circle for each region instead of prices. */
export const useIsCountryView = () =>
  useAppSelector(({ filter: { region } }) => region !== null && region.latitudeDelta > FARTHEST_SEARCH);

import { useAppSelector } from '@/app/core/store';
import type { LocationInput } from '@/app/domain';

export const WIDEST_SEARCH = 3;

export const hasHeight = (polygon: LocationInput[] | null): polygon is LocationInput[] =>
  Boolean(polygon) && polygon?.[0]?.lat !== polygon?.[1]?.lat;

export const useShouldFetch = () =>
  useAppSelector(
    ({ filter: { region, polygon, placeChoice, followedChoice } }) =>
      region !== null &&
      region.latitudeDelta < WIDEST_SEARCH &&
      hasHeight(polygon) &&
      placeChoice === followedChoice,
  );

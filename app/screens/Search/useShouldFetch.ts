import { useAppSelector } from '@/app/core/store';
import type { LocationInput } from '@/app/domain';

export const MAX_SEARCH_SPAN = 3;

export const hasPolygonHeight = (polygon: LocationInput[] | null): polygon is LocationInput[] =>
  Boolean(polygon) && polygon?.[0]?.lat !== polygon?.[1]?.lat;

export const useShouldFetch = () =>
  useAppSelector(
    ({ filter: { region, polygon, placeChoice, followedChoice } }) =>
      region !== null &&
      region.latitudeDelta < MAX_SEARCH_SPAN &&
      hasPolygonHeight(polygon) &&
      placeChoice === followedChoice,
  );

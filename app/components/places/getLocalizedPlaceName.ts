import { appConfig } from '@/app/core/config';
import { matchesSearchText } from '@/app/domain';

interface Named {
  name: string;
  name_en: string;
}

export const getLocalizedPlaceName = ({ name, name_en }: Named) => (appConfig.lang === 'ar' ? name : name_en);

export const filterPlacesByName = <Place extends Named>(places: readonly Place[], text: string) =>
  places.filter((place) => matchesSearchText(getLocalizedPlaceName(place), text));

import { appConfig } from '@/app/core/config';
import { isFoundBy } from '@/app/domain';

interface Named {
  name: string;
  name_en: string;
}

export const placeLabel = ({ name, name_en }: Named) => (appConfig.lang === 'ar' ? name : name_en);

export const matching = <Place extends Named>(places: readonly Place[], text: string) =>
  places.filter((place) => isFoundBy(placeLabel(place), text));

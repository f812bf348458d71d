import type { MapRegion } from '@/app/core/config';
import { isValidRegion } from '@/app/core/helpers';
import { navigationRef } from '@/app/core/navigation';
import { aNumber, aText, recordWith, type Shape } from '@/app/core/shapes';
import { getFromStorage, multiRemoveFromStorage, storageKey } from '@/app/core/storage';
import type { NewAppraisal } from './operations';

export const steps = [
  'AppraisalFormFirstScreen',
  'AppraisalFormSecondScreen',
  'AppraisalFormThirdScreen',
  'AppraisalFormFourthScreen',
] as const;

export interface Requester {
  name: string;
  phone: string;
  email: string;
  address: string;
  purpose: NewAppraisal['purpose'];
  purposeText: string;
}

export interface Property {
  description: string;
  directedTo: string;
  /** Years and square metres, as they were typed. */
  age: string;
  area: string;
  type: NewAppraisal['property_type'];
  usage: NewAppraisal['property_use'];
}

export interface Place {
  location: MapRegion;
  cityId: number;
  districtId: number;
}

const texts = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, aText])) as Record<Name, Shape<string>>;

/** What the first three pages leave for the last one, which sends it all. */
export const requesterKey = storageKey<Requester | null>(
  'appraisal_first_form',
  recordWith<Requester>(texts('name', 'phone', 'email', 'address', 'purposeText')),
  null,
);
export const propertyKey = storageKey<Property | null>(
  'appraisal_second_form',
  recordWith<Property>(texts('description', 'directedTo', 'age', 'area')),
  null,
);
export const placeKey = storageKey<Place | null>(
  'appraisal_third_form',
  recordWith<Place>({
    location: (region) => (isValidRegion(region) ? region : undefined),
    cityId: aNumber,
    districtId: aNumber,
  }),
  null,
);

export const readSteps = () =>
  Promise.all([getFromStorage(requesterKey), getFromStorage(propertyKey), getFromStorage(placeKey)]);

const isOpen = () => {
  const pages = navigationRef.getRootState()?.routes.map(({ name }) => name);
  return steps.some((step) => pages?.includes(step));
};

/** Once their pages are gone: an appraisal that has been begun meanwhile keeps its own steps there. */
export async function forgetSteps() {
  if (!isOpen()) await multiRemoveFromStorage([requesterKey, propertyKey, placeKey]);
}

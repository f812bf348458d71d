import { utc } from '@/app/texts';
import { today } from '@/platform/clock';

/** In completed years. A birthday begins at midnight where the user is. */
export function ageOf(birthDate: number) {
  return utc(today()).diff(utc(birthDate), 'years');
}

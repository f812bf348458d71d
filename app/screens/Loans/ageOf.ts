import { utc } from '@/app/texts';

/** In completed years. A birthday begins at midnight where the user is. */
export function ageOf(birthDate: number) {
  const now = new Date();
  const today = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());
  return utc(today).diff(utc(birthDate), 'years');
}

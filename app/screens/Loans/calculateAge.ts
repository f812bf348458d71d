import { utc } from '@/app/texts';
import { today } from '@/platform/clock';

/** Returns the age in full years. A birthday counts from midnight in the user's time zone. */
export function calculateAge(birthDate: number) {
  return utc(today()).diff(utc(birthDate), 'years');
}

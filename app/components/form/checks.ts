import { isNationalId, isOnlyNumber, isValidPhone } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';

/** 0 and false are answers, blanks are none. */
export const requiredWith = (message: TranslationKey) => (value: unknown) => {
  const answer = typeof value === 'string' ? value.trim() : value;
  return (answer === undefined || answer === null || answer === '') && strings(message);
};

export const required = requiredWith('field_error_required');

export const nationalId = (id?: string) => !isNationalId(id) && strings('field_error_id');

export const deedNumber = (deed?: string) => !isOnlyNumber(deed) && strings('field_error_deed');

export const mobileNumber = (phone?: string) => !isValidPhone(phone) && strings('field_error_phone');

import { isNationalId, isValidPhone } from '@/app/domain';
import { strings } from '@/app/texts';

/** 0 and false are answers, blanks are none. */
export const required = (value: unknown) => {
  const answer = typeof value === 'string' ? value.trim() : value;
  return (answer === undefined || answer === null || answer === '') && strings('field_error_required');
};

export const nationalId = (id?: string) => !isNationalId(id) && strings('field_error_id');

export const mobileNumber = (phone?: string) => !isValidPhone(phone) && strings('field_error_phone');

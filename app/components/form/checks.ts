import { isNationalId, isOnlyNumber, isValidPhone, validateEmail } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';

/**
 * Creates a check for required fields with the given error message. 0 and false are valid values, blank text
 * isn't.
 */
export const createRequiredCheck = (message: TranslationKey) => (value: unknown) => {
  const trimmedValue = typeof value === 'string' ? value.trim() : value;
  return (trimmedValue === undefined || trimmedValue === null || trimmedValue === '') && strings(message);
};

export const required = createRequiredCheck('field_error_required');

export const getNationalIdError = (id?: string) => !isNationalId(id) && strings('field_error_id');

export const getDeedNumberError = (deed?: string) => !isOnlyNumber(deed) && strings('field_error_deed');

export const getMobileNumberError = (phone?: string) => !isValidPhone(phone) && strings('field_error_phone');

export const getEmailError = (email?: string | null) => !validateEmail(email) && strings('enter_email_error');

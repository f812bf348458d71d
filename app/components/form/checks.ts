import { isNationalId, isValidPhone } from '@/app/domain';
import { strings } from '@/app/texts';

/** 0 and false are answers. */
export const required = (value: unknown) =>
  (value === undefined || value === null || value === '') && strings('field_error_required');

export const nationalId = (id?: string) => !isNationalId(id) && strings('field_error_id');

export const mobileNumber = (phone?: string) => !isValidPhone(phone) && strings('field_error_phone');

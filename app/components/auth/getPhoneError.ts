import { isValidPhone } from '@/app/domain';
import { strings } from '@/app/texts';

export const getPhoneError = (phone: string) => !isValidPhone(phone) && strings('error_phone_number_invalid');

import { formatPhoneDisplay } from '@/app/core/helpers';

const ISOLATE = '\u2066';
const POP = '\u2069';

/** A phone number whose groups of digits keep their order among Arabic words. */
export const phoneText = (phone: string | number) => `${ISOLATE}${formatPhoneDisplay(phone)}${POP}`;

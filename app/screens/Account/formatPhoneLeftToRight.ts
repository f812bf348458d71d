import { formatPhoneDisplay } from '@/app/core/helpers';

const ISOLATE = '\u2066';
const POP = '\u2069';

/** Formats a phone number so that its groups of digits keep their order inside Arabic text. */
export const formatPhoneLeftToRight = (phone: string | number) =>
  `${ISOLATE}${formatPhoneDisplay(phone)}${POP}`;

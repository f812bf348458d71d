import { isRTL } from '../theme';

export const localized = (arabic: string, english: string) => (isRTL() ? arabic : english);

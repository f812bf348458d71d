import { isRTL } from '../theme';

export const say = (arabic: string, english: string) => (isRTL() ? arabic : english);

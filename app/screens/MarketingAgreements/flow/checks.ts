import { required as isMissing } from '@/app/components/form';
import { readNumber } from '@/app/core/helpers';
import { strings } from '@/app/texts';

/** As elsewhere, but in the words of the contracts. */
export const required = (value: unknown) => isMissing(value) && strings('ejar_contract_error_required');

/** Numbers are often pasted, with blanks around or between them. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

export const aPowerOfAttorney = (text: string) => !((readNumber(text) ?? 0) > 9) && strings('more_than_nine');

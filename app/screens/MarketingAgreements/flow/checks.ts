import { requiredWith } from '@/app/components/form';
import { readNumber } from '@/app/core/helpers';
import { strings } from '@/app/texts';

/** As elsewhere, but in the words of the contracts. */
export const required = requiredWith('ejar_contract_error_required');

export const aPowerOfAttorney = (text: string) => !((readNumber(text) ?? 0) > 9) && strings('more_than_nine');

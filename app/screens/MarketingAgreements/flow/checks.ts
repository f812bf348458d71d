import { requiredWith } from '@/app/components/form';
import { readNumber } from '@/app/core/helpers';
import { strings } from '@/app/texts';

/** The usual check with the message that the contracts' pages show. */
export const required = requiredWith('ejar_contract_error_required');

export const aPowerOfAttorney = (text: string) => !((readNumber(text) ?? 0) > 9) && strings('more_than_nine');

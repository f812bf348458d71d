import { createRequiredCheck } from '@/app/components/form';
import { parseNumberInput } from '@/app/core/helpers';
import { strings } from '@/app/texts';

/** Form check for required fields, with the error text of the agreement screens. */
export const required = createRequiredCheck('ejar_contract_error_required');

export const getPowerOfAttorneyError = (text: string) =>
  !((parseNumberInput(text) ?? 0) > 9) && strings('more_than_nine');

import type { ComponentProps } from 'react';
import { type Form, FormAmountInput, required } from '@/app/components/form';
import { strings, type TranslationKey } from '@/app/texts';
import type { ContractValues } from '../values';

/**
 * Maximum number of digits. The server stores these values as 32-bit integers, in which 7 digits always fit.
 */
export const MAX_COUNT_DIGITS = 7;

const getAmountError = (amount: unknown) => !(Number(amount) > 0) && strings('error_more_than_zero_field');

interface ContractAmountInputProps
  extends Pick<
    ComponentProps<typeof FormAmountInput>,
    'hidden' | 'accessibilityLabel' | 'valueLabel' | 'maxLength'
  > {
  form: Form<ContractValues>;
  name:
    | 'yearly_rent'
    | 'fine_cost'
    | 'insurance_cost'
    | 'deposit_amount'
    | 'water_cost'
    | 'electricity_cost'
    | 'area'
    | 'front_length'
    | 'unit_number';
  title?: TranslationKey;
  placeholder?: TranslationKey;
}

/** Input for a whole number above 0. The unit is riyals, unless `valueLabel` names another unit. */
export function ContractAmountInput({ title, placeholder = title, ...props }: ContractAmountInputProps) {
  return (
    <FormAmountInput
      valueLabel={strings('sar')}
      {...props}
      title={title && strings(title)}
      placeholder={placeholder && strings(placeholder)}
      check={[required, getAmountError]}
    />
  );
}

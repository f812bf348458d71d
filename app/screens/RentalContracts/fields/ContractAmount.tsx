import type { ComponentProps } from 'react';
import { type Form, FormAmountInput, required } from '@/app/components/form';
import { strings, type TranslationKey } from '@/app/texts';
import type { ContractValues } from '../values';

/** Digits: the server keeps counts in 32 bits. */
export const LONGEST_COUNT = 7;

const aboveZero = (amount: unknown) => !(Number(amount) > 0) && strings('error_more_than_zero_field');

interface ContractAmountProps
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

/** A whole number above 0: riyals, unless it is told what else. */
export function ContractAmount({ title, placeholder = title, ...props }: ContractAmountProps) {
  return (
    <FormAmountInput
      valueLabel={strings('sar')}
      {...props}
      title={title && strings(title)}
      placeholder={placeholder && strings(placeholder)}
      check={[required, aboveZero]}
    />
  );
}

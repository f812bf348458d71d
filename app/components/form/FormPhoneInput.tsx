import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { strings } from '@/app/texts';
import { TarvikTextInput, type TarvikTextInputProps } from '@/ui-kit';
import type { NameOf } from './FormField';
import { FormTextInput } from './FormTextInput';

const COUNTRY = /^(00)?966/;

/**
 * The country code is a label. Where it was typed too it shows once. The plus and the blanks of a
 * pasted number are no part of it.
 */
export function PhoneInput({ value = '', onChangeText, ...props }: TarvikTextInputProps) {
  return (
    <TarvikTextInput
      title={strings('hint_phone')}
      prefixLabel="+966"
      localeIndependentLabel
      keyboardType="phone-pad"
      autoComplete="tel"
      {...props}
      value={value.replace(COUNTRY, '')}
      onChangeText={(text, ...rest) => onChangeText?.(text.replace(/[+\s]/g, ''), ...rest)}
    />
  );
}

export function FormPhoneInput<Values extends FieldValues, Name extends NameOf<Values, string>>(
  props: ComponentProps<typeof FormTextInput<Values, Name>>,
) {
  return <FormTextInput as={PhoneInput} {...props} />;
}

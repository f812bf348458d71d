import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { strings } from '@/app/texts';
import { TarvikTextInput, type TarvikTextInputProps } from '@/ui-kit';
import type { NameOf } from './FormField';
import { FormTextInput } from './FormTextInput';

const COUNTRY = /^(00)?966/;
/** The plus and the blanks of a pasted number are no part of it. */
const onlyNumber = (text: string) => text.replace(/[+\s]/g, '');

/** The country code is a label. Where it was typed too it shows once. */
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
      onChangeText={(text, ...rest) => onChangeText?.(onlyNumber(text), ...rest)}
    />
  );
}

export function FormPhoneInput<Values extends FieldValues, Name extends NameOf<Values, string>>(
  props: ComponentProps<typeof FormTextInput<Values, Name>>,
) {
  return <FormTextInput as={PhoneInput} read={onlyNumber} {...props} />;
}

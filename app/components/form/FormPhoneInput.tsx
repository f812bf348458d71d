import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { strings } from '@/app/texts';
import { TarvikTextInput, type TarvikTextInputProps } from '@/ui-kit';
import type { NameOf } from './FormField';
import { FormTextInput } from './FormTextInput';

const COUNTRY = /^(00)?966/;

/** The country code is a label. Where it was typed too it shows once. */
export function PhoneInput({ value = '', ...props }: TarvikTextInputProps) {
  return (
    <TarvikTextInput
      title={strings('hint_phone')}
      prefixLabel="+966"
      localeIndependentLabel
      keyboardType="phone-pad"
      autoComplete="tel"
      {...props}
      value={value.replace(COUNTRY, '')}
    />
  );
}

const onlyNumber = (text: string) => text.replace(/[+\s]/g, '');

export function FormPhoneInput<Values extends FieldValues, Name extends NameOf<Values, string>>(
  props: ComponentProps<typeof FormTextInput<Values, Name>>,
) {
  return <FormTextInput as={PhoneInput} read={onlyNumber} {...props} />;
}

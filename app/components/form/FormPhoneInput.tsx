import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { strings } from '@/app/texts';
import { TarvikTextInput, type TarvikTextInputProps } from '@/ui-kit';
import type { NameOf } from './FormField';
import { FormTextInput } from './FormTextInput';

const withoutCountry = (phone: string) => phone.replace(/^(00)?966/, '');

interface PhoneInputProps extends TarvikTextInputProps {
  /** Where a number signs in it goes on as it was typed. */
  keepsCountry?: boolean;
}

/** The country code is a label. Where it was typed or pasted too, it is taken out. */
export function PhoneInput({ value = '', onChangeText, keepsCountry, ...props }: PhoneInputProps) {
  return (
    <TarvikTextInput
      title={strings('hint_phone')}
      prefixLabel="+966"
      localeIndependentLabel
      keyboardType="phone-pad"
      autoComplete="tel"
      {...props}
      value={withoutCountry(value)}
      onChangeText={(text, ...rest) => onChangeText?.(keepsCountry ? text : withoutCountry(text), ...rest)}
    />
  );
}

export function FormPhoneInput<Values extends FieldValues, Name extends NameOf<Values, string>>(
  props: ComponentProps<typeof FormTextInput<Values, Name>>,
) {
  return <FormTextInput as={PhoneInput} {...props} />;
}

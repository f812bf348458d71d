import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { strings } from '@/app/texts';
import { TarvikTextInput, type TarvikTextInputProps } from '@/ui-kit';
import type { FieldNameFor } from './FormField';
import { FormTextInput } from './FormTextInput';

const removeCountryCode = (phone: string) => phone.replace(/^(00)?966/, '');

interface PhoneInputProps extends TarvikTextInputProps {
  /** Keeps an entered country code in the value. The sign-in form needs the number exactly as entered. */
  keepsCountry?: boolean;
}

/** Phone input with the fixed label "+966". Removes the country code if the user enters or pastes it. */
export function PhoneInput({ value = '', onChangeText, keepsCountry, ...props }: PhoneInputProps) {
  return (
    <TarvikTextInput
      title={strings('hint_phone')}
      prefixLabel="+966"
      localeIndependentLabel
      keyboardType="phone-pad"
      autoComplete="tel"
      {...props}
      value={removeCountryCode(value)}
      onChangeText={(text, ...args) => onChangeText?.(keepsCountry ? text : removeCountryCode(text), ...args)}
    />
  );
}

export function FormPhoneInput<Values extends FieldValues, Name extends FieldNameFor<Values, string>>(
  props: ComponentProps<typeof FormTextInput<Values, Name>>,
) {
  return <FormTextInput as={PhoneInput} {...props} />;
}

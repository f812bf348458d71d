import type { ComponentProps } from 'react';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import { fieldStyle } from './fieldStyle';
import { PhoneIcon } from './PhoneIcon';

interface PhoneFieldProps extends Omit<ComponentProps<typeof TarvikTextInput>, 'onChangeText'> {
  onChangePhone?: (phone: string) => void;
}

/** The country code is a label, never a part of the value. */
export function PhoneField({ onChangePhone, ...props }: PhoneFieldProps) {
  return (
    <TarvikTextInput
      title={strings('hint_phone')}
      icon={PhoneIcon}
      prefixLabel="+966"
      localeIndependentLabel
      keyboardType="phone-pad"
      autoComplete="tel"
      background="gray"
      containerStyle={fieldStyle}
      editable={Boolean(onChangePhone)}
      onChangeText={(text) => onChangePhone?.(text.replace(/[+\s]/g, ''))}
      {...props}
    />
  );
}

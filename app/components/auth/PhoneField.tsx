import type { TarvikTextInputProps } from '@/ui-kit';
import { PhoneInput } from '../form';
import { fieldStyle } from './fieldStyle';
import { PhoneIcon } from './PhoneIcon';

export const PhoneField = (props: TarvikTextInputProps) => (
  <PhoneInput keepsCountry icon={PhoneIcon} background="gray" containerStyle={fieldStyle} {...props} />
);

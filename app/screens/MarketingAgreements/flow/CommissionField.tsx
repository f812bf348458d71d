import { type Form, FormButtonsGroup, FormTextInput } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { parseNumberInput } from '@/app/core/helpers';
import type { Commission } from '../configuration';
import type { Party } from './terms';

interface CommissionFieldProps {
  form: Form<Party>;
  commission?: Commission;
  /** Error text if the commission is missing or not a number. */
  message: string;
}

/**
 * Asks for the commission of a role: with buttons if `commission` has options, otherwise with a text input.
 */
export function CommissionField({ form, commission, message }: CommissionFieldProps) {
  if (!commission) return null;
  const { name, options, text } = commission;
  const title = text?.[appConfig.lang] ?? '';
  const isNumber = (value: string | number) => parseNumberInput(String(value)) !== undefined;

  if (!options) {
    return (
      <FormTextInput
        key={name}
        form={form}
        name={name}
        title={title}
        keyboardType="numeric"
        check={(value) => !isNumber(value) && message}
      />
    );
  }
  if (!options.length) return null;
  return (
    <FormButtonsGroup
      key={name}
      form={form}
      name={name}
      title={title}
      items={options.map((value) => ({ label: String(value), value }))}
      // Rejects a value that was chosen for another role and isn't available for this role.
      check={(value) => !(isNumber(value) && options.includes(value)) && message}
    />
  );
}

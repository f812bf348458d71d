import { type Form, FormButtonsGroup, FormTextInput } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { readNumber } from '@/app/core/helpers';
import type { Commission } from '../configuration';
import type { Party } from './terms';

interface CommissionFieldProps {
  form: Form<Party>;
  commission?: Commission;
  /** What to say when the commission is missing or is no number. */
  message: string;
}

/** A commission that the role brings: one of a few, or any. */
export function CommissionField({ form, commission, message }: CommissionFieldProps) {
  if (!commission) return null;
  const { name, options, text } = commission;
  const title = text?.[appConfig.lang] ?? '';
  const isNumber = (value: string | number) => readNumber(String(value)) !== undefined;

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
      // What was chosen for a former role may not be on offer here.
      check={(value) => !(isNumber(value) && options.includes(value)) && message}
    />
  );
}

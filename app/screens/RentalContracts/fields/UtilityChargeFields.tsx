import { useEffect } from 'react';
import { View } from 'react-native';
import { type Form, FormButtonsGroup } from '@/app/components/form';
import { strings } from '@/app/texts';
import type { ContractValues } from '../values';
import { ContractAmountInput } from './ContractAmountInput';

// Delay in milliseconds before focusing the amount input, which must be rendered first.
const FOCUS_DELAY = 100;

interface UtilityChargeFieldsProps {
  form: Form<ContractValues>;
  name: 'water' | 'electricity';
}

export function UtilityChargeFields({ form, name }: UtilityChargeFieldsProps) {
  const isFixed = form.watch(name) === 'fixed';
  const { fieldRegistry } = form;
  useEffect(() => {
    if (!isFixed) return;
    const timer = setTimeout(() => fieldRegistry.focusNext(name), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [isFixed, name, fieldRegistry]);

  const title = strings(`ejar_contract_${name}`);
  const placeholder = `ejar_contract_${name}_fixed_placeholder` as const;
  return (
    <View style={{ gap: 8 }}>
      <FormButtonsGroup
        form={form}
        name={name}
        title={title}
        togglable
        items={(['fixed', 'meter'] as const).map((value) => ({
          value,
          label: strings(`ejar_contract_${name}_${value}`),
        }))}
      />
      <ContractAmountInput
        form={form}
        name={`${name}_cost`}
        placeholder={placeholder}
        accessibilityLabel={`${title}, ${strings(placeholder)}`}
        hidden={!isFixed}
      />
    </View>
  );
}

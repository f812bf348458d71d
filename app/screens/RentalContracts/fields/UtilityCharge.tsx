import { useEffect } from 'react';
import { View } from 'react-native';
import { type Form, FormButtonsGroup } from '@/app/components/form';
import { strings } from '@/app/texts';
import type { ContractValues } from '../values';
import { ContractAmount } from './ContractAmount';

// The input has to be there before it takes the focus.
const INPUT_READY = 100;

interface UtilityChargeProps {
  form: Form<ContractValues>;
  name: 'water' | 'electricity';
}

export function UtilityCharge({ form, name }: UtilityChargeProps) {
  const isFixed = form.watch(name) === 'fixed';
  const { spots } = form;
  useEffect(() => {
    if (!isFixed) return;
    const timer = setTimeout(() => spots.goOn(name), INPUT_READY);
    return () => clearTimeout(timer);
  }, [isFixed, name, spots]);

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
      <ContractAmount
        form={form}
        name={`${name}_cost`}
        placeholder={placeholder}
        accessibilityLabel={`${title}, ${strings(placeholder)}`}
        hidden={!isFixed}
      />
    </View>
  );
}

/*
 * Asks for the number of air conditioners of each kind, with one number input per form field.
 */
import { View } from 'react-native';
import { type Form, FormNumberInput } from '@/app/components/form';
import { strings } from '@/app/texts';
import { TarvikFieldTitle } from '@/ui-kit';
import type { ContractValues } from '../values';
import { FieldRow } from './FieldRow';

/**
 * Spread into a form's default values, so that untouched inputs count as 0.
 */
export const noAirConditioning = { ac_central: 0, ac_window: 0, ac_split: 0 } as const;

/**
 * Each name is both the form field and the end of its translation key.
 */
export const AirConditioningFields = ({ form }: { form: Form<ContractValues> }) => (
  <View>
    <TarvikFieldTitle title={strings('ejar_contract_ac_count')} />
    <FieldRow minWidth={80}>
      {(['ac_central', 'ac_window', 'ac_split'] as const).map((name) => (
        <FormNumberInput key={name} form={form} name={name} title={strings(`ejar_contract_${name}`)} />
      ))}
    </FieldRow>
  </View>
);

import { View } from 'react-native';
import { type Form, FormTextInput, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { TarvikFieldTitle, toLatinDigits } from '@/ui-kit';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { FieldRow } from '../fields/FieldRow';
import { PartyContact } from '../fields/PartyContact';
import { useContractPage } from '../useContractPage';
import type { ContractValues } from '../values';

interface PartyAddressProps {
  form: Form<ContractValues>;
  party: 'owner' | 'tenant';
}

function PartyAddress({ form, party }: PartyAddressProps) {
  const address = `ejar_contract_commercial_${party === 'owner' ? 'lessor' : 'tenant'}_address` as const;
  const title = strings(address);
  const part = (name: 'city' | 'district' | 'street' | 'building') => {
    const placeholder = strings(`${address}_${name === 'building' ? 'building_no' : name}`);
    return (
      <FormTextInput
        form={form}
        name={`${party}_address_${name}`}
        placeholder={placeholder}
        accessibilityLabel={`${title}, ${placeholder}`}
        read={name === 'building' ? toLatinDigits : undefined}
        check={required}
      />
    );
  };
  return (
    <View>
      <TarvikFieldTitle title={title} />
      <View style={{ gap: 8 }}>
        <FieldRow>
          {part('city')}
          {part('district')}
        </FieldRow>
        <FieldRow>
          {part('street')}
          {part('building')}
        </FieldRow>
      </View>
    </View>
  );
}

export function CommercialContractPartiesForm() {
  const page = useContractPage('CommercialContractPriceForm', {});
  return (
    <EjarMultiFormLayout page={page} title="ejar_parties" currentPage={1}>
      {(['owner', 'tenant'] as const).map((party) => (
        <View key={party} style={{ gap: 16 }}>
          <PartyContact form={page.form} party={party} />
          <PartyAddress form={page.form} party={party} />
        </View>
      ))}
    </EjarMultiFormLayout>
  );
}

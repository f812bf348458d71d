/*
 * Shows the first step of a commercial contract, which asks for the contact details and address of
 * the owner and then of the tenant. Both parties use the same inputs in one form, and the party's
 * name in the field names keeps their values apart. The step then leads to the price form.
 */
import { View } from 'react-native';
import { type Form, FormTextInput, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { TarvikFieldTitle, toLatinDigits } from '@/ui-kit';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { FieldRow } from '../fields/FieldRow';
import { PartyContactFields } from '../fields/PartyContactFields';
import { useContractStep } from '../useContractStep';
import type { ContractValues } from '../values';

interface PartyAddressProps {
  form: Form<ContractValues>;
  /**
   * Starts the field names, such as owner_address_city.
   */
  party: 'owner' | 'tenant';
}

function PartyAddress({ form, party }: PartyAddressProps) {
  // The texts say 'lessor' where the fields say 'owner', so the key can't be built from party
  // directly.
  const address = `ejar_contract_commercial_${party === 'owner' ? 'lessor' : 'tenant'}_address` as const;
  const title = strings(address);
  // Called as a plain function, not rendered as a component. A component defined here would be a
  // new one on each render, so React would remount the inputs and they would lose focus.
  const renderInput = (name: 'city' | 'district' | 'street' | 'building') => {
    // The text for 'building' has a key that ends in 'building_no'; the other names are used as
    // they are.
    const placeholder = strings(`${address}_${name === 'building' ? 'building_no' : name}`);
    // The accessible label starts with the party's address title, because the placeholder alone
    // would not tell which party's city is meant.
    return (
      <FormTextInput
        form={form}
        name={`${party}_address_${name}`}
        placeholder={placeholder}
        accessibilityLabel={`${title}, ${placeholder}`}
        parse={name === 'building' ? toLatinDigits : undefined}
        check={required}
      />
    );
  };
  return (
    <View>
      <TarvikFieldTitle title={title} />
      <View style={{ gap: 8 }}>
        <FieldRow>
          {renderInput('city')}
          {renderInput('district')}
        </FieldRow>
        <FieldRow>
          {renderInput('street')}
          {renderInput('building')}
        </FieldRow>
      </View>
    </View>
  );
}

export function CommercialContractPartiesForm() {
  const step = useContractStep('CommercialContractPriceForm', {});
  return (
    <EjarMultiFormLayout step={step} title="ejar_parties" currentPage={1}>
      {(['owner', 'tenant'] as const).map((party) => (
        <View key={party} style={{ gap: 16 }}>
          <PartyContactFields form={step.form} party={party} />
          <PartyAddress form={step.form} party={party} />
        </View>
      ))}
    </EjarMultiFormLayout>
  );
}

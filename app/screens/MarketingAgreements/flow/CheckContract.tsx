import { GeneralTable } from '@/app/components/GeneralTable';
import { formatRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikButton, TarvikText } from '@/ui-kit';
import type { AgentContract } from '../operations';

interface CheckContractProps {
  contract: AgentContract;
  getContract: () => void;
}

/** Shows the result of the property registry's check, or a button to check again. */
export function CheckContract({ contract, getContract }: CheckContractProps) {
  if (contract.contract_status === 'pending_wathq') {
    return (
      <>
        <TarvikText textAlign="center">
          {strings('agent_verification_waiting_property_verification')}
        </TarvikText>
        <TarvikButton
          type="outline"
          title={strings('agent_verification_reverification')}
          onPress={getContract}
        />
      </>
    );
  }
  if (contract.contract_status !== 'pending_agreement_information') return null;
  const { wathq_property_area: area, property_value: value } = contract;
  return (
    <GeneralTable
      title="agent_verification_property_info"
      rows={[
        ['property_type', contract.wathq_property_type ?? undefined],
        ['space', area ? `${area} ${strings('m2')}` : undefined],
        ['city', contract.wathq_property_city ?? undefined],
        ['description', contract.wathq_property_location_desc ?? undefined],
        ['price', formatRiyals(value)],
      ]}
    />
  );
}

/*
 * Lets users pay a contract fee without filling in a contract. The button opens a drawer with one
 * entry per contract type, and an entry passes that type's fee to the payment screen. Guests can
 * use it too, since the fees load without signing in.
 */
import { useState } from 'react';
import { SectionCard } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { BottomDrawer, colors, TarvikButton } from '@/ui-kit';
import { type ContractType, contractTypes, iconsMapping } from './contractTypes';
import { useEjarFees } from './useEjarFees';

/**
 * Button that opens a drawer with the contract fees. The drawer stays open below the payment screen, so that
 * users who go back can choose again.
 */
export function PayContractFeesButton() {
  const { navigate } = useAppNavigation();
  // Uses the same query key as LeaseContracts, so both share one cached result.
  const { data: fees, isLoading } = useEjarFees();
  const [isOpen, setIsOpen] = useState(false);

  // Leaves isOpen as it is, which is what keeps the drawer open below the payment screen.
  const pay = (type: ContractType) => {
    const pkg = fees?.[type];
    // If the fees lack this type, the press does nothing.
    if (pkg) navigate('PaymentMethodScreen', { pkg });
  };
  return (
    <>
      <TarvikButton
        color="assistant"
        title={strings('pay_contract_fees')}
        loading={isLoading}
        disabled={!fees}
        onPress={() => setIsOpen(true)}
        containerStyle={{ paddingHorizontal: 12 }}
      />
      <BottomDrawer
        visible={isOpen}
        title={strings('choose_contract_type_to_pay')}
        onDismiss={() => setIsOpen(false)}
      >
        {contractTypes.map((type) => {
          // The capital letter matters: JSX takes a lowercase name for a built-in element.
          const Icon = iconsMapping[type];
          return (
            <SectionCard
              key={type}
              title={strings(`${type}_contract`)}
              icon={<Icon width={28} height={28} color={colors.PRIMARY} />}
              onPress={() => pay(type)}
              showArrow
              style={{ paddingHorizontal: 8, paddingVertical: 4 }}
            />
          );
        })}
      </BottomDrawer>
    </>
  );
}

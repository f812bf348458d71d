import CreditCard from 'lucide-react-native/icons/credit-card';
import Landmark from 'lucide-react-native/icons/landmark';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { FormLayout } from '@/ui-kit';
import { PaymentMethodOption } from './PaymentMethodOption';
import { buildPackagePaymentDetails } from './paymentDetails';

export function PaymentMethodScreen() {
  const { params } = useAppRoute<'PaymentMethodScreen'>();
  const { pkg, listing, isOldMethod, showWireTransfer = true, ...callbacks } = params;
  const { goBack, navigate, push, replace } = useAppNavigation();
  const [method, setMethod] = useState<'instant' | 'transfer'>('instant');
  const checkout = {
    paymentDetails: buildPackagePaymentDetails(pkg, { listing, isOldMethod }),
    ...callbacks,
  };

  // Without wire transfer only one payment method is left, so the checkout replaces this screen.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the screen opens
  useLayoutEffect(() => {
    if (!showWireTransfer) replace('InstantPayScreen', { ...checkout, listing });
  }, []);
  if (!showWireTransfer) return null;

  return (
    <FormLayout
      headerText={strings('payment_method')}
      progress={{ currentPage: 2, totalPages: 4 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={() => {
        goBack();
        callbacks.onCancel?.();
      }}
      onNext={() =>
        method === 'instant' ? push('InstantPayScreen', checkout) : navigate('WireTransferScreen')
      }
      contentContainerStyle={styles.page}
    >
      <PaymentMethodOption
        title={strings('instant_pay')}
        icon={CreditCard}
        selected={method === 'instant'}
        onSelect={() => setMethod('instant')}
      />
      <PaymentMethodOption
        title={strings('wire_transfer')}
        icon={Landmark}
        selected={method === 'transfer'}
        onSelect={() => setMethod('transfer')}
      />
    </FormLayout>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });

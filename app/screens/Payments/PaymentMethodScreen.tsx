import CreditCard from 'lucide-react-native/icons/credit-card';
import Landmark from 'lucide-react-native/icons/landmark';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { FormLayout } from '@/ui-kit';
import { PayOption } from './PayOption';
import { buildPaymentRequest } from './paymentDetails';

export function PaymentMethodScreen() {
  const { params } = useAppRoute<'PaymentMethodScreen'>();
  const { pkg, listing, isOldMethod, showWireTransfer = true, ...seller } = params;
  const { goBack, navigate, push, replace } = useAppNavigation();
  const [method, setMethod] = useState<'instant' | 'transfer'>('instant');
  const checkout = { paymentDetails: buildPaymentRequest(pkg, { listing, isOldMethod }), ...seller };

  // When there is only one way to pay, the checkout takes the place of this page.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page first shows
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
        seller.onCancel?.();
      }}
      onNext={() =>
        method === 'instant' ? push('InstantPayScreen', checkout) : navigate('WireTransferScreen')
      }
      contentContainerStyle={styles.page}
    >
      <PayOption
        title={strings('instant_pay')}
        icon={CreditCard}
        selected={method === 'instant'}
        onSelect={() => setMethod('instant')}
      />
      <PayOption
        title={strings('wire_transfer')}
        icon={Landmark}
        selected={method === 'transfer'}
        onSelect={() => setMethod('transfer')}
      />
    </FormLayout>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });

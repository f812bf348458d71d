import { strings } from '@/app/texts';
import { BottomDrawer, spacing, TarvikButton } from '@/ui-kit';
import { InstantPaymentForm } from './InstantPaymentForm';
import type { CardForm } from './newCard';

interface NewCardDrawerProps {
  form: CardForm;
  visible: boolean;
  onDismiss: () => void;
  /** Called when the hardware back button is pressed. */
  onBack: () => void;
}

export function NewCardDrawer({ form, ...drawer }: NewCardDrawerProps) {
  return (
    <BottomDrawer
      {...drawer}
      title={strings('add_new_card')}
      scrollViewProps={{ contentContainerStyle: spacing.p4 }}
    >
      <InstantPaymentForm form={form} />
      <TarvikButton
        title={strings('pay')}
        loading={form.isBusy}
        onPress={form.submit}
        containerStyle={spacing.mt4}
      />
    </BottomDrawer>
  );
}

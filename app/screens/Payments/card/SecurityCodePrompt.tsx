import { FormTextInput } from '@/app/components/form';
import { strings } from '@/app/texts';
import { spacing, TarvikButton, TarvikModal } from '@/ui-kit';
import { type CardForm, securityCodeMask } from './newCard';

interface SecurityCodePromptProps {
  form: CardForm;
  visible: boolean;
  onDismiss: () => void;
}

/** Asks the user for the security code of a saved card. */
export function SecurityCodePrompt({ form, visible, onDismiss }: SecurityCodePromptProps) {
  return (
    <TarvikModal
      visible={visible}
      dismissable={!form.isBusy}
      onDismiss={onDismiss}
      accessibilityLabel={strings('card_security_code')}
    >
      <FormTextInput
        form={form}
        name="savedCardCode"
        title={strings('card_security_code')}
        placeholder={strings('card_security_code')}
        mask={securityCodeMask}
        keyboardType="numeric"
        autoComplete="cc-csc"
        autoFocus
        onSubmitEditing={form.submit}
      />
      <TarvikButton
        title={strings('pay')}
        loading={form.isBusy}
        onPress={form.submit}
        containerStyle={spacing.mt4}
      />
    </TarvikModal>
  );
}

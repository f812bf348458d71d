import { FormTextInput } from '@/app/components/form';
import { strings } from '@/app/texts';
import { spacing, TarvikButton, TarvikModal } from '@/ui-kit';
import { type CardForm, codeMask } from './newCard';

interface CodePromptProps {
  form: CardForm;
  visible: boolean;
  onDismiss: () => void;
}

/** Asks for the code on the back of a saved card. */
export function CodePrompt({ form, visible, onDismiss }: CodePromptProps) {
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
        mask={codeMask}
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

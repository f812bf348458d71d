import { StyleSheet, View } from 'react-native';
import { addDelegation } from '@/app/api/listing';
import { FormCheckbox, FormTextInput, FormUploadImage, useForm } from '@/app/components/form';
import type { ModalParams } from '@/app/core/navigation';
import { useCloseModal } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikButton, TarvikTextInput, toast } from '@/ui-kit';

/** Adds an agreement made outside the app to an existing listing. */
export function AddExistingContractModal({ listing }: ModalParams<'add-existing-contract'>) {
  const closeModal = useCloseModal();
  const form = useForm({
    key: ['addDelegation', listing.id],
    defaultValues: { delegation_id: '', delegation_img: '', isAccepted: false },
    submit: async ({ delegation_id, delegation_img }) => {
      await addDelegation({ listing_id: listing.id, delegation_id, delegation_img });
      toast({ body: strings('agreement_added_successfully') });
      closeModal();
    },
  });
  const [delegation_id, isAccepted] = form.watch(['delegation_id', 'isAccepted']);

  return (
    <View style={styles.column}>
      <TarvikTextInput title={`${strings('listing_id')}*`} value={String(listing.id)} editable={false} />
      <FormTextInput
        form={form}
        name="delegation_id"
        title={`${strings('agreement_id')}*`}
        placeholder={strings('agreement_id')}
        keyboardType="number-pad"
      />
      <FormCheckbox form={form} name="isAccepted">
        {strings('add_agreement_terms')}
      </FormCheckbox>
      <FormUploadImage form={form} name="delegation_img" label={strings('agreement_image')} folder="deeds" />
      <TarvikButton
        title={strings('send')}
        disabled={!isAccepted || !delegation_id.trim()}
        loading={form.isBusy}
        onPress={form.submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12, ...spacing.p4 } });

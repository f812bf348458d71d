import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addDelegation } from '@/app/api/listing';
import { UploadSingleImage, useOrder } from '@/app/components';
import { appConfig } from '@/app/core/config';
import type { ModalParams } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { useIsStillShown } from '@/app/screens/Listing';
import { closeGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikButton, TarvikCheckbox, TarvikTextInput, toast } from '@/ui-kit';

/** An agreement made elsewhere, for a listing that stands already. */
export function AddExistingContractModal({ listing }: ModalParams<'add-existing-contract'>) {
  const dispatch = useAppDispatch();
  const isStillShown = useIsStillShown(listing.id);
  const [isAccepted, setIsAccepted] = useState(false);
  const [delegation_id, setNumber] = useState('');
  const [delegation_img, setImage] = useState('');
  const [isUploading, setIsUploading] = useState(false);

  const { order: send, isPending } = useOrder('addDelegation', async () => {
    if (!(await addDelegation({ listing_id: listing.id, delegation_id, delegation_img }))) {
      return toast({ type: 'error', body: strings('error_something_wrong') });
    }
    toast({ body: strings('agreement_added_successfully') });
    if (isStillShown()) dispatch(closeGlobalModal());
  });

  return (
    <View style={styles.column}>
      <TarvikTextInput title={`${strings('listing_id')}*`} value={String(listing.id)} editable={false} />
      <TarvikTextInput
        title={`${strings('agreement_id')}*`}
        placeholder={strings('agreement_id')}
        keyboardType="numeric"
        value={delegation_id}
        onChangeText={setNumber}
      />
      <TarvikCheckbox value={isAccepted} onValueChange={setIsAccepted}>
        {strings('add_agreement_terms')}
      </TarvikCheckbox>
      <UploadSingleImage
        label={strings('agreement_image')}
        folder="deeds"
        currentUri={delegation_img && `${appConfig.s3Url}/deeds/${delegation_img}`}
        onChange={setImage}
        onUpload={(upload) => {
          setIsUploading(true);
          upload.finally(() => setIsUploading(false));
        }}
      />
      <TarvikButton
        title={strings('send')}
        disabled={!isAccepted || !delegation_id.trim()}
        loading={isUploading || isPending}
        onPress={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12, ...spacing.p4 } });

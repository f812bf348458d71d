import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton, UploadSingleImage, useOrder } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { useAppNavigation, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, FormBody, spacing, TarvikButtonsGroup, TarvikText, TarvikTextInput, toast } from '@/ui-kit';
import { addDeedInfo, type DeedInfo } from './operations';

const idTypes = ['nid', 'iqama', 'crno'] as const;
const complain = (error: TranslationKey) => toast({ type: 'error', body: strings(error) });

interface Typed {
  deed_code: string;
  deed_img: string;
  id_type: DeedInfo['id_type'];
  owner_id: string;
}

function findError({ deed_code, deed_img, id_type, owner_id }: Typed): TranslationKey | undefined {
  if (owner_id.length !== 10) return 'verification_error_owner_id_invalid';
  if (!id_type) return 'verification_error_id_type_invalid';
  if (!deed_img) return 'verification_error_deed_img_invalid';
  if (deed_code.length < 10) return 'verification_error_deed_code_invalid';
}

function ListingDirectVerification() {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const listing: ListingFields | undefined = useAppRoute<'ListingDirectVerificationScreen'>().params?.listing;
  const [typed, setTyped] = useState<Typed>({ deed_code: '', deed_img: '', id_type: 'nid', owner_id: '' });
  const [isUploading, setIsUploading] = useState(false);
  const change = (values: Partial<Typed>) => setTyped((current) => ({ ...current, ...values }));

  useEffect(() => {
    if (!listing) complain('verification_error_listing_invalid');
  }, [listing]);

  const { order, isPending } = useOrder('addDeedInfo', async (id: number, deed: Typed) => {
    const { deed_code, owner_id } = deed;
    const isTaken = await addDeedInfo({
      ...deed,
      id,
      deed_code: Number(deed_code),
      owner_id: Number(owner_id),
    });
    if (!isTaken) return complain('error_something_wrong');
    toast({ body: strings('information_sent_confirm') });
    if (listing && isCurrentScreen()) navigate('ListingScreen', { listing });
  });

  function submit() {
    const error = findError(typed);
    if (error) complain(error);
    else if (listing) order(listing.id, typed);
  }

  return (
    <AppLayout headerText={strings('listing_verification')} backgroundColor={colors.WHITE}>
      <FormBody
        contentContainerStyle={spacing.p4}
        bar={
          <SubmitButton
            title={strings('submit')}
            disabled={isUploading}
            loading={isPending}
            onPress={submit}
          />
        }
      >
        <View style={styles.fields}>
          <TarvikText textAlign="center">{strings('listing_verification_promotion')}</TarvikText>
          <TarvikTextInput
            title={strings('deed_code')}
            keyboardType="numeric"
            value={typed.deed_code}
            onChangeText={(text) => change({ deed_code: text.trim() })}
          />
          <UploadSingleImage
            label={strings('deed_img')}
            placeholder={strings('attach_deed_image')}
            folder="deeds"
            onChange={(deed_img) => change({ deed_img })}
            onUpload={(upload) => {
              setIsUploading(true);
              upload.finally(() => setIsUploading(false));
            }}
          />
          <TarvikButtonsGroup
            title={strings('id_type')}
            items={idTypes.map((value) => ({ label: strings(value), value }))}
            value={typed.id_type as string}
            onChangeSelection={({ value }) => change({ id_type: value as Typed['id_type'] })}
          />
          <TarvikTextInput
            title={strings('owner_id')}
            keyboardType="numeric"
            value={typed.owner_id}
            onChangeText={(text) => change({ owner_id: text.trim() })}
          />
        </View>
      </FormBody>
    </AppLayout>
  );
}

export const ListingDirectVerificationScreen = checkAuth(ListingDirectVerification);

const styles = StyleSheet.create({ fields: { gap: 16 } });

import { useEffect } from 'react';
import { checkAuth } from '@/app/components/auth';
import {
  FormButtonsGroup,
  FormScreen,
  FormTextInput,
  FormUploadImage,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { MutationFailedError, showErrorToast } from '@/app/core/request';
import type { ListingFields } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { TarvikText } from '@/ui-kit';
import { addDeedInfo } from './operations';

const idTypes = ['nid', 'iqama', 'crno'] as const;

const emptyDeed = {
  deed_code: '',
  deed_img: '',
  id_type: 'nid' as (typeof idTypes)[number],
  owner_id: '',
};

function findFirstError({ deed_code, deed_img, owner_id }: typeof emptyDeed): TranslationKey | undefined {
  if (!/^\d{10}$/.test(owner_id)) return 'verification_error_owner_id_invalid';
  if (!deed_img) return 'verification_error_deed_img_invalid';
  // The deed code is sent as a number, and numbers with more than 15 digits lose precision.
  if (!/^\d{10,15}$/.test(deed_code)) return 'verification_error_deed_code_invalid';
}

function ListingDirectVerification() {
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm([
    'ListingVerificationScreen',
    'ListingDirectVerificationScreen',
  ]);
  const listing: ListingFields | undefined = useAppRoute<'ListingDirectVerificationScreen'>().params?.listing;
  useEffect(() => {
    if (!listing) showErrorToast(strings('verification_error_listing_invalid'));
  }, [listing]);

  const form = useForm({
    key: ['addDeedInfo', listing?.id],
    defaultValues: emptyDeed,
    submit: async (deed) => {
      const error = findFirstError(deed);
      if (error) throw new MutationFailedError(strings(error));
      if (!listing) return;
      await addDeedInfo({
        ...deed,
        id: listing.id,
        deed_code: Number(deed.deed_code),
        owner_id: Number(deed.owner_id),
      });
      // Reloads the listing's details, because the previous screen uses them to offer the next step.
      queryClient.invalidateQueries({ queryKey: ['getListingDetails', listing.id] });
      endForm('information_sent_confirm', goBack);
    },
  });

  return (
    <FormScreen
      form={form}
      title={strings('listing_verification')}
      submitTitle={strings('submit')}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <TarvikText textAlign="center">{strings('listing_verification_promotion')}</TarvikText>
      <FormTextInput form={form} name="deed_code" title={strings('deed_code')} keyboardType="number-pad" />
      <FormUploadImage
        form={form}
        name="deed_img"
        label={strings('deed_img')}
        placeholder={strings('attach_deed_image')}
        folder="deeds"
      />
      <FormButtonsGroup
        form={form}
        name="id_type"
        title={strings('id_type')}
        items={idTypes.map((value) => ({ label: strings(value), value }))}
      />
      <FormTextInput form={form} name="owner_id" title={strings('owner_id')} keyboardType="number-pad" />
    </FormScreen>
  );
}

export const ListingDirectVerificationScreen = checkAuth(ListingDirectVerification);

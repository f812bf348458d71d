import ExternalLink from 'lucide-react-native/icons/external-link';
import { StyleSheet, View } from 'react-native';
import { addGroupHousing } from '@/app/api/listing';
import { FormTextInput, useForm } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { type ModalParams, useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { isOnlyNumber } from '@/app/domain';
import { useCloseModal } from '@/app/state';
import { strings } from '@/app/texts';
import {
  colors,
  spacing,
  TarvikButton,
  TarvikText,
  TarvikTextButton,
  TarvikTextInput,
  toast,
} from '@/ui-kit';

export function GroupHousingLicenseModal({ listing }: ModalParams<'group-housing'>) {
  const { replace } = useAppNavigation();
  const closeModal = useCloseModal();
  const { params } = useAppRoute<'OwnerListingScreen'>();
  const form = useForm({
    key: ['addGroupHousing', listing.id],
    defaultValues: { groupHousingLicense: '' },
    submit: async ({ groupHousingLicense }) => {
      await addGroupHousing({ listingId: listing.id, groupHousingLicense });
      toast({ body: strings('add_gh_popup_success_license') });
      // Reloads the listing to show its license badge, because the response contains only the listing's id.
      // The listing may still be on the screen even if the user has closed this form.
      queryClient.invalidateQueries({ queryKey: ['getById'] });
      closeModal();
      replace('OwnerListingScreen', { ...params, listing, listingId: listing.id });
    },
  });

  return (
    <View style={styles.column}>
      <TarvikTextInput title={strings('listing_number')} value={String(listing.id)} editable={false} />
      <FormTextInput
        form={form}
        name="groupHousingLicense"
        title={strings('add_gh_screen_license_id')}
        placeholder={strings('add_gh_screen_license_id')}
        keyboardType="number-pad"
      />
      <TarvikButton
        title={strings('add_gh_screen_check')}
        disabled={!isOnlyNumber(form.watch('groupHousingLicense'))}
        loading={form.isBusy}
        onPress={form.submit}
      />
      <TarvikText type="body-3" color={colors.GRAY_05}>
        {strings('add_gh_screen_license_note')}
      </TarvikText>
      <View style={styles.link}>
        <ExternalLink size={20} color={colors.PRIMARY} />
        <TarvikTextButton
          title={strings('add_gh_screen_license_link_title')}
          onPress={() => openUrl(appConfig.groupHousingUrl)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12, ...spacing.p4 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});

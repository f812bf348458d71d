import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import {
  AddingListingLayout,
  useListingDraftAccessor,
  useListingDraftValue,
  useStartOrResumeDraftOnFocus,
} from '@/app/screens/Adding';
import { REGA_ADDING_STEPS, updateIsRega } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikText } from '@/ui-kit';
import { LicenseFields } from './LicenseFields';

export function AddRegaIDScreen() {
  const { navigate } = useAppNavigation();
  useStartOrResumeDraftOnFocus();
  const draft = useListingDraftAccessor();
  const licenseNumber = useListingDraftValue((values) => values.licenseNumber) ?? '';
  const advertiserId = useListingDraftValue((values) => values.advertiserId) ?? '';

  function openListingDetails() {
    draft.change(updateIsRega({ isRegaAdding: true }));
    navigate('RegaListingDetails');
  }

  return (
    <AddingListingLayout
      headerText={strings('add_listing')}
      progress={{ currentPage: 1, totalPages: REGA_ADDING_STEPS }}
      isFirstPage
      onNext={licenseNumber && advertiserId ? openListingDetails : undefined}
    >
      <LicenseFields
        licenseNumber={licenseNumber}
        advertiserId={advertiserId}
        onChange={(field, value) => draft.set({ [field]: value })}
      />
      <TarvikText containerStyle={spacing.mt4} onPress={() => openUrl(appConfig.regaHelpUrl)}>
        {strings('rega_license_required_desc')}
      </TarvikText>
    </AddingListingLayout>
  );
}

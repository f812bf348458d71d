import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { AddingListingLayout } from '@/app/screens/Adding';
import { REGA_ADDING_STEPS, updateFieldValue } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikText } from '@/ui-kit';
import { LicenseFields } from './LicenseFields';

export function AddRegaIDScreen() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const licenseNumber = useAppSelector((state) => state.newListing.licenseNumber) ?? '';
  const advertiserId = useAppSelector((state) => state.newListing.advertiserId) ?? '';
  return (
    <AddingListingLayout
      headerText={strings('add_listing')}
      progress={{ currentPage: 1, totalPages: REGA_ADDING_STEPS }}
      isFirstPage
      onNext={licenseNumber && advertiserId ? () => navigate('RegaListingDetails') : undefined}
    >
      <LicenseFields
        licenseNumber={licenseNumber}
        advertiserId={advertiserId}
        onChange={(field, value) => dispatch(updateFieldValue({ field, value }))}
      />
      <TarvikText containerStyle={spacing.mt4} onPress={() => openUrl(appConfig.regaHelpUrl)}>
        {strings('rega_license_required_desc')}
      </TarvikText>
    </AddingListingLayout>
  );
}

import { useEffect } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { AddingListingLayout, useListingDraftAccessor, useListingDraftValue } from '@/app/screens/Adding';
import { REGA_ADDING_STEPS, updateRegaDetails } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { RegaDataTable } from './RegaDataTable';
import { useRegisterAdWithRegaOrGoBack } from './useRegisterAdWithRegaOrGoBack';

export function RegaListingDetails() {
  const { push } = useAppNavigation();
  const { flow, change } = useListingDraftAccessor();
  const licenseNumber = useListingDraftValue((draft) => draft.licenseNumber) ?? '';
  const advertiserId = useListingDraftValue((draft) => draft.advertiserId) ?? '';
  const { record, isLoading } = useRegisterAdWithRegaOrGoBack(licenseNumber, advertiserId);

  useEffect(() => {
    if (record) change(updateRegaDetails({ regaDetails: record }));
  }, [record, change]);

  return (
    <AddingListingLayout
      headerText={strings('enter_ad_details_header')}
      progress={{ currentPage: 2, totalPages: REGA_ADDING_STEPS }}
      isScreenLoading={isLoading}
      onNext={record ? () => push('UploadImagesScreen', { flow }) : undefined}
    >
      {isLoading ? <Loader /> : <RegaDataTable regaData={record} />}
    </AddingListingLayout>
  );
}

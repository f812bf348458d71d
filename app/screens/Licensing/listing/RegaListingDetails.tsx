import { useEffect } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { AddingListingLayout } from '@/app/screens/Adding';
import { REGA_ADDING_STEPS, updateRegaDetails } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { RegaDataTable } from './RegaDataTable';
import { useRegaRecord } from './useRegaRecord';

export function RegaListingDetails() {
  const { goBack, navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const licenseNumber = useAppSelector((state) => state.newListing.licenseNumber) ?? '';
  const advertiserId = useAppSelector((state) => state.newListing.advertiserId) ?? '';
  const { record, isLoading } = useRegaRecord(licenseNumber, advertiserId);

  useEffect(() => {
    if (record) dispatch(updateRegaDetails({ regaDetails: record }));
  }, [record, dispatch]);

  return (
    <AddingListingLayout
      headerText={strings('enter_ad_details_header')}
      progress={{ currentPage: 2, totalPages: REGA_ADDING_STEPS }}
      onPrev={goBack}
      isScreenLoading={isLoading}
      onNext={record ? () => navigate('UploadImagesScreen') : undefined}
    >
      {isLoading ? <Loader /> : <RegaDataTable regaData={record} />}
    </AddingListingLayout>
  );
}

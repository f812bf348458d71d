import { useAppNavigation } from '@/app/core/navigation';
import { ADDING_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { AddingListingLayout } from '../AddingListingLayout';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';
import { EntryFirstFields } from './EntryFirstFields';
import { useAddMissingDefaults, useListingFormFields } from './useDraftFields';
import { useInputValidation } from './useInputValidation';

export function EntryFirstScreen() {
  const { push } = useAppNavigation();
  const { flow } = useListingDraftAccessor();
  const fields = useListingFormFields(1);
  const category = useListingDraftValue((draft) => draft.category);
  const { validate, errors, fieldRegistries } = useInputValidation(fields, category);
  useAddMissingDefaults(fields);

  return (
    <AddingListingLayout
      headerText={strings('enter_ad_details_header')}
      progress={{ currentPage: 6, totalPages: ADDING_STEPS }}
      scrollViewRef={fieldRegistries[1].scrollViewRef}
      onNext={() => {
        if (validate(1)) push('EntrySecondScreen', { flow });
      }}
    >
      <EntryFirstFields fields={fields} errors={errors} fieldRegistry={fieldRegistries[1]} />
    </AddingListingLayout>
  );
}

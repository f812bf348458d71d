import { useEffect, useRef } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { ADDING_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { AddingListingLayout } from '../AddingListingLayout';
import { useListingDraftAccessor } from '../useListingDraft';
import { EntryFirstFields } from './EntryFirstFields';
import { useEditableListingDraft, useListingFormFields } from './useDraftFields';
import { useInputValidation } from './useInputValidation';

export function EntryFirstScreen() {
  const { push } = useAppNavigation();
  const { flow } = useListingDraftAccessor();
  const fields = useListingFormFields(1);
  const { draft, addDefaults } = useEditableListingDraft();
  const { validate, errors, fieldRegistries } = useInputValidation(fields, draft.category);

  const latestAddDefaults = useRef(addDefaults);
  latestAddDefaults.current = addDefaults;
  useEffect(() => latestAddDefaults.current(fields), [fields]);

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

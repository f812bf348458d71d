import { useEffect, useRef } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { ADDING_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { AddingListingLayout } from '../AddingListingLayout';
import { useDraft } from '../useDraft';
import { EntryFirstFields } from './EntryFirstFields';
import { useDraftValues, usePageFields } from './useDraftFields';
import { useInputValidation } from './useInputValidation';

export function EntryFirstScreen() {
  const { push } = useAppNavigation();
  const { flow } = useDraft();
  const fields = usePageFields(1);
  const { draft, addDefaults } = useDraftValues();
  const { validate, errors, spots } = useInputValidation(fields, draft.category);

  const latest = useRef(addDefaults);
  latest.current = addDefaults;
  useEffect(() => latest.current(fields), [fields]);

  return (
    <AddingListingLayout
      headerText={strings('enter_ad_details_header')}
      progress={{ currentPage: 6, totalPages: ADDING_STEPS }}
      scrollViewRef={spots[1].scroll}
      onNext={() => {
        if (validate(1)) push('EntrySecondScreen', { flow });
      }}
    >
      <EntryFirstFields fields={fields} errors={errors} spots={spots[1]} />
    </AddingListingLayout>
  );
}

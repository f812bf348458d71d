import { useEffect, useRef } from 'react';
import { FieldSpot } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { isDailyRentCategories, openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { ADDING_STEPS, updateTermsAgreement } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { spacing, TarvikCheckbox, TarvikText, WithError } from '@/ui-kit';
import { AddingListingLayout } from '../AddingListingLayout';
import { postedMedia } from '../postedMedia';
import { useDraft } from '../useDraft';
import { EntrySecondFields } from './EntrySecondFields';
import { useDraftValues, usePageFields } from './useDraftFields';
import { useInputValidation } from './useInputValidation';

const Terms = ({ text }: { text: TranslationKey }) => (
  <TarvikText type="body-2" fontWeight="regular" onPress={() => openUrl(appConfig.agreementUrl)}>
    {strings(text)}
  </TarvikText>
);

export function EntrySecondScreen() {
  const { push } = useAppNavigation();
  const { flow, change } = useDraft();
  const fields = usePageFields(2);
  const { draft, addDefaults } = useDraftValues();
  const { validate, errors, spots } = useInputValidation(fields, draft.category);

  const open = useRef(() => addDefaults(fields));
  useEffect(() => open.current(), []);

  function goOn() {
    if (!validate(2)) return;
    if (!draft.agreeToTerms) spots[2].showFirst((name) => name === 'terms');
    else push('ListingPreviewScreen', { flow, listing: { ...draft, ...postedMedia(draft) } });
  }

  return (
    <AddingListingLayout
      headerText={strings('enter_ad_details_header')}
      progress={{ currentPage: 7, totalPages: ADDING_STEPS }}
      scrollViewRef={spots[2].scroll}
      onNext={goOn}
    >
      <EntrySecondFields fields={fields} errors={errors} spots={spots[2]} />
      <FieldSpot spots={spots[2]} name="terms" style={spacing.mt4}>
        <WithError errorMessage={draft.agreeToTerms ? undefined : strings('field_error_required')}>
          <TarvikCheckbox
            value={draft.agreeToTerms}
            onValueChange={(agreeToTerms) => change(updateTermsAgreement({ agreeToTerms }))}
          >
            <TarvikText type="body-2">
              {strings('terms_adding_ad_1')}
              <Terms text="terms_adding_ad_2" />
              {!isDailyRentCategories(draft.category) && strings('terms_adding_ad_3')}
              {!isDailyRentCategories(draft.category) && <Terms text="terms_adding_ad_4" />}
            </TarvikText>
          </TarvikCheckbox>
        </WithError>
      </FieldSpot>
    </AddingListingLayout>
  );
}

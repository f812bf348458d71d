import { FieldAnchor } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { isDailyRentCategories, openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { ADDING_STEPS, updateTermsAgreement } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { spacing, TarvikCheckbox, TarvikText, WithError } from '@/ui-kit';
import { AddingListingLayout } from '../AddingListingLayout';
import { getUploadedMedia } from '../uploadedMedia';
import { useListingDraftAccessor } from '../useListingDraft';
import { EntrySecondFields } from './EntrySecondFields';
import { useAddMissingDefaults, useEditableListingDraft, useListingFormFields } from './useDraftFields';
import { useInputValidation } from './useInputValidation';

const Terms = ({ text }: { text: TranslationKey }) => (
  <TarvikText type="body-2" fontWeight="regular" onPress={() => openUrl(appConfig.agreementUrl)}>
    {strings(text)}
  </TarvikText>
);

export function EntrySecondScreen() {
  const { push } = useAppNavigation();
  const { flow, change } = useListingDraftAccessor();
  const fields = useListingFormFields(2);
  const { draft } = useEditableListingDraft();
  const { validate, errors, fieldRegistries } = useInputValidation(fields, draft.category);
  useAddMissingDefaults(fields);

  function openPreview() {
    if (!validate(2)) return;
    if (!draft.agreeToTerms) fieldRegistries[2].focusFirst((name) => name === 'terms');
    else push('ListingPreviewScreen', { flow, listing: { ...draft, ...getUploadedMedia(draft) } });
  }

  return (
    <AddingListingLayout
      headerText={strings('enter_ad_details_header')}
      progress={{ currentPage: 7, totalPages: ADDING_STEPS }}
      scrollViewRef={fieldRegistries[2].scrollViewRef}
      onNext={openPreview}
    >
      <EntrySecondFields fields={fields} errors={errors} fieldRegistry={fieldRegistries[2]} />
      <FieldAnchor registry={fieldRegistries[2]} name="terms" style={spacing.mt4}>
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
      </FieldAnchor>
    </AddingListingLayout>
  );
}

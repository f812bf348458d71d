import { StyleSheet } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { AppLayout } from '@/app/components';
import {
  createRequiredCheck,
  FormButtonsGroup,
  FormDropdown,
  FormPage,
  FormTextInput,
} from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { asList, parseNumberInput } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { spacing, TarvikTextArea } from '@/ui-kit';
import { NO_CATEGORY, type PrivateListingFormValues, usePrivateListingForm } from './usePrivateListingForm';

const types = ['commercial', 'residential'] as const;

export function AddPrivateListingFormScreen() {
  const { privateListingsConfig } = useConfigurations();
  const form = usePrivateListingForm();
  const categories = asList(privateListingsConfig?.categories);
  const durations = asList(privateListingsConfig?.duration_options);

  // Checks the price only after the category and the deed are filled in, so that the form shows one error at
  // a time.
  function getPriceError(text: string, { category, deed_id }: PrivateListingFormValues) {
    const minPrice = categories.find(({ id }) => id === category)?.starting_price ?? 0;
    const hasPreviousFields = category !== NO_CATEGORY && deed_id.trim();
    const isTooLow = Math.trunc(parseNumberInput(text) ?? -1) < minPrice;
    return hasPreviousFields && isTooLow && strings('min_private_listing_price_error', { minPrice });
  }

  return (
    <AppLayout headerText={strings('add_private_listing')}>
      {privateListingsConfig && (
        <FormPage form={form} submitTitle={strings('submit')} contentContainerStyle={styles.fields}>
          <FormButtonsGroup
            form={form}
            name="type"
            title={strings('property_type')}
            items={types.map((value) => ({ value, label: strings(value) }))}
          />
          <FormDropdown
            form={form}
            name="category"
            title={strings('category')}
            items={[
              { value: NO_CATEGORY, label: strings('choose_category') },
              ...categories.map(({ id, ...names }) => ({
                value: id,
                label: names[`name_${appConfig.lang}`] ?? '',
              })),
            ]}
            check={(category) => category === NO_CATEGORY && strings('category_required')}
          />
          <FormTextInput
            form={form}
            name="deed_id"
            title={strings('deed_code')}
            keyboardType="number-pad"
            check={(deed, { category }) =>
              category !== NO_CATEGORY && createRequiredCheck('deed_required')(deed)
            }
          />
          <FormTextInput
            form={form}
            name="price"
            title={strings('price')}
            keyboardType="numeric"
            maxLength={15}
            check={getPriceError}
          />
          <FormButtonsGroup
            form={form}
            name="duration_in_months"
            title={strings('duration_in_months')}
            items={durations.map((value) => ({ value, label: String(value) }))}
          />
          <FormTextInput
            form={form}
            name="content"
            as={TarvikTextArea}
            multiline
            title={strings('additional_information')}
          />
        </FormPage>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({ fields: { ...spacing.p4, gap: 16 } });

import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, BottomContainer } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useExtendedListing } from '@/app/components/listing';
import { LoadingOrError } from '@/app/components/lists';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { FormBody, TarvikButton, toast } from '@/ui-kit';
import { FeatureField } from './FeatureField';

export function MoreFeaturesInputScreen() {
  const { categoryId, listingId } = useAppRoute<'MoreFeaturesInputScreen'>().params;
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const { fields, fieldValues, setFieldValues, ...details } = useExtendedListing({
    categoryId,
    listingId,
    onEmpty: () => {
      toast({ type: 'error', body: strings('no_extended_listing') });
      goBack();
    },
  });

  const save = () => details.submit(listingId, () => endForm('save_success', goBack));

  const visibleFields = fields.filter(({ id }) => id !== 'project_name' || fieldValues.apartment_in_project);
  const values: Partial<Record<string, unknown>> = fieldValues;
  return (
    <AppLayout headerText={strings('add_property_features')}>
      {details.isLoaded ? (
        <FormBody
          contentContainerStyle={styles.fields}
          isSending={details.isSending}
          footer={
            <BottomContainer>
              <TarvikButton
                title={strings('submit')}
                loading={details.upsertLoading}
                onPress={save}
                containerStyle={styles.submit}
              />
            </BottomContainer>
          }
        >
          {visibleFields.map((field) => (
            <FeatureField
              key={field.id}
              field={field}
              value={values[field.id]}
              onChange={(value) => setFieldValues({ ...fieldValues, [field.id]: value })}
            />
          ))}
        </FormBody>
      ) : (
        <ScrollView>
          <LoadingOrError request={details.request} />
        </ScrollView>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, padding: 16 },
  submit: { flex: 1 },
});

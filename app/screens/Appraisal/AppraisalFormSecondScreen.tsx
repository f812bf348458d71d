import { useIsCurrentFormSubmitting } from '@/app/components';
import { FormDropdown, FormStep, FormTextInput, required, useForm } from '@/app/components/form';
import { parseNumberInput } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import type { Property } from './steps';

const empty: Property = {
  description: '',
  directedTo: '',
  age: '',
  area: '',
  type: 'LAND',
  usage: 'COMMERCIAL',
};

const getNumberError = (text: string) => required(parseNumberInput(text));
const getAreaError = (text: string) =>
  Number(parseNumberInput(text)) <= 0 && strings('error_more_than_number', { value: 0 });

export function AppraisalFormSecondScreen() {
  const { navigate } = useAppNavigation();
  const { request } = useAppRoute<'AppraisalFormSecondScreen'>().params;
  const form = useForm({
    key: 'submitAppraisalSecondForm',
    defaultValues: empty,
    submit: (property) => navigate('AppraisalFormThirdScreen', { request: { ...request, ...property } }),
  });

  return (
    <FormStep
      form={form}
      disableNext={useIsCurrentFormSubmitting('newAppraisal')}
      title={strings('appraisal_step_2')}
      progress={[1, 4]}
      contentContainerStyle={page}
    >
      <FormDropdown
        form={form}
        name="type"
        title={strings('appraisal_property_type')}
        items={[
          { label: strings('land'), value: 'LAND' },
          { label: strings('villa'), value: 'VILLA' },
          { label: strings('building'), value: 'BUILDING' },
          { label: strings('apartment'), value: 'APARTMENT' },
        ]}
      />
      <FormTextInput
        form={form}
        name="description"
        title={strings('appraisal_description')}
        placeholder={strings('appraisal_description')}
        multiline
        numberOfLines={5}
      />
      <FormTextInput
        form={form}
        name="directedTo"
        title={`${strings('directed_to')} *`}
        placeholder={strings('directed_to')}
        check={required}
      />
      {/* The age field is hidden for land, but an age entered earlier is still sent. */}
      {form.watch('type') !== 'LAND' && (
        <FormTextInput
          form={form}
          name="age"
          title={`${strings('age')} (${strings('years')}) *`}
          placeholder={strings('property_age')}
          keyboardType="numeric"
          check={getNumberError}
        />
      )}
      <FormTextInput
        form={form}
        name="area"
        title={`${strings('parcel_area')} (${strings('m2')}) *`}
        placeholder={strings('parcel_area')}
        keyboardType="numeric"
        check={[getNumberError, getAreaError]}
      />
      <FormDropdown
        form={form}
        name="usage"
        title={strings('property_use')}
        items={[
          { label: strings('commercial'), value: 'COMMERCIAL' },
          { label: strings('residential'), value: 'RESIDENTIAL' },
        ]}
      />
    </FormStep>
  );
}

const page = { padding: 16, gap: 16 };

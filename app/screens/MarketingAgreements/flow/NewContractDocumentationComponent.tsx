import { useCategories } from '@/app/api/categories';
import {
  type Form,
  FormButtonsGroup,
  FormDropdown,
  FormTextInput,
  FormUploadImage,
  required,
} from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { parseNumberInput } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { required as requiredInContract } from './checks';
import type { Property } from './property';

const MIN_VALUE = 999;

/** Asks for the property that will be marketed, and for its owner. */
export function NewContractDocumentationComponent({ form }: { form: Form<Property> }) {
  const { categoriesWithoutAll } = useCategories();
  return (
    <>
      <FormButtonsGroup
        form={form}
        name="offer_type"
        title={strings('agent_verification_agreement_type')}
        items={[
          { label: strings('sale'), value: 'sale' },
          { label: strings('rent'), value: 'rent' },
        ]}
      />
      <FormDropdown
        form={form}
        name="category_id"
        title={`${strings('ejar_contract_property_type')} :`}
        items={categoriesWithoutAll.map((category) => ({
          label: category[appConfig.lang],
          value: category.id,
        }))}
        check={required}
      />
      <FormButtonsGroup
        form={form}
        name="entire_building"
        title={strings('agent_verification_agreement_coverage')}
        items={[
          { label: strings('agent_verification_entire_building'), value: true },
          { label: strings('agent_verification_part_building'), value: false },
        ]}
      />
      <FormTextInput
        form={form}
        name="property_deed_id"
        title={strings('deed_number')}
        placeholder={strings('deed_number')}
        keyboardType="number-pad"
        check={[required, (deed) => deed.length < 9 && strings('more_than_nine')]}
      />
      <FormUploadImage
        form={form}
        name="property_deed_image"
        label={strings('deed_image')}
        folder="deeds"
        pdf
        check={(file) => !file && strings('attach_deed_image')}
      />
      {/* Hidden for an entire building. A description that was entered before is still sent. */}
      {!form.watch('entire_building') && (
        <FormTextInput
          form={form}
          name="building_description"
          title={strings('agent_verification_partـdescription')}
          placeholder={strings('agent_verification_partـdescription')}
          multiline
          numberOfLines={4}
          check={requiredInContract}
        />
      )}
      <FormButtonsGroup
        form={form}
        name="property_owner_id_type"
        title={strings('id_type')}
        items={(['nid', 'iqama', 'crno'] as const).map((value) => ({ label: strings(value), value }))}
      />
      <FormTextInput
        form={form}
        name="property_owner_id"
        title={strings('id_number')}
        placeholder={strings('id_number')}
        keyboardType="number-pad"
        check={[required, (id) => id.length !== 10 && strings('field_error_id')]}
      />
      <FormTextInput
        form={form}
        name="property_value"
        title={strings('price')}
        placeholder={strings('price')}
        keyboardType="numeric"
        maxLength={15}
        check={[
          requiredInContract,
          (value) =>
            !((parseNumberInput(value) ?? 0) >= MIN_VALUE) &&
            `${strings('more_than_thousand')} ${strings('sar')}`,
        ]}
      />
    </>
  );
}

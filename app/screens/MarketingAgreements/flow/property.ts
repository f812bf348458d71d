import { parseNumberInput } from '@/app/core/helpers';
import type { Variables } from '@/contract/document';

/** Initial values of the form for the property. */
export const emptyProperty = {
  offer_type: 'sale',
  category_id: 0,
  entire_building: true,
  property_deed_id: '',
  property_deed_image: '',
  building_description: '',
  property_owner_id_type: 'nid',
  property_owner_id: '',
  property_value: '',
};

export type Property = typeof emptyProperty;

export const toPropertyInput = (property: Property): Variables<'createContractMutation'>['property'] => ({
  ...property,
  building_description: property.building_description || undefined,
  property_value: parseNumberInput(property.property_value) ?? 0,
});

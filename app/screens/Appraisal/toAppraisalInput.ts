/*
 * Maps the values collected by the form to the fields of the appraisal mutation, without state or
 * requests. Age and area arrive as texts and leave as numbers, for example '600' as 600.
 */
import { parseNumberInput } from '@/app/core/helpers';
import type { NewAppraisal } from './operations';
import type { Place, Property, Requester } from './steps';

/**
 * The deed is not among the values of the first three steps, so whoever sends the request has to
 * add it.
 */
type AppraisalFields = Omit<NewAppraisal, 'deed_attachment'>;

/**
 * Converts the values of the first three steps into the server's input. Leaves out optional fields that are
 * empty.
 */
export function toAppraisalInput(request: Requester & Property & Place): AppraisalFields {
  // The region also holds the visible span of the map, such as a `latitudeDelta` of 0.04. The
  // request needs the point alone.
  const { latitude: lat, longitude: lng } = request.location;
  return {
    requester_full_name: request.name,
    requester_phone: request.phone,
    requester_email: request.email,
    requester_address: request.address,
    purpose: request.purpose,
    purpose_text: request.purposeText || undefined,
    property_type: request.type,
    description: request.description || undefined,
    directed_to: request.directedTo,
    property_age: parseNumberInput(request.age),
    property_area: parseNumberInput(request.area),
    property_use: request.usage,
    property_location: { lat, lng },
    city_id: request.cityId,
    district_id: request.districtId,
  };
}

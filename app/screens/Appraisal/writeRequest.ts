/*
 * Builds the fields of the appraisal mutation from the collected form values. Most values are only
 * renamed, the texts for age and area go through `readNumber`, and the region is reduced to a
 * point.
 */
import { readNumber } from '@/app/core/helpers';
import type { NewAppraisal } from './operations';
import type { Place, Property, Requester } from './steps';

/**
 * Without the deed this is not yet a full `NewAppraisal`; the caller has to add the attachment.
 */
type Written = Omit<NewAppraisal, 'deed_attachment'>;

/** What the first three pages hold, as the server takes it: without what was left empty. */
export function writeRequest(request: Requester & Property & Place): Written {
  // A region at latitude 24.7 and longitude 46.7 becomes { lat: 24.7, lng: 46.7 }, and its deltas
  // are dropped.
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
    property_age: readNumber(request.age),
    property_area: readNumber(request.area),
    property_use: request.usage,
    property_location: { lat, lng },
    city_id: request.cityId,
    district_id: request.districtId,
  };
}

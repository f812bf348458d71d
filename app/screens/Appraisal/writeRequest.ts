import { readNumber } from '@/app/core/helpers';
import type { NewAppraisal } from './operations';
import type { Place, Property, Requester } from './steps';

type Written = Omit<NewAppraisal, 'deed_attachment'>;

/** What the first three pages hold, as the server takes it: without what was left empty. */
export function writeRequest(requester: Requester, property: Property, place: Place): Written {
  const { latitude: lat, longitude: lng } = place.location;
  return {
    requester_full_name: requester.name,
    requester_phone: requester.phone,
    requester_email: requester.email,
    requester_address: requester.address,
    purpose: requester.purpose,
    purpose_text: requester.purposeText || undefined,
    property_type: property.type,
    description: property.description || undefined,
    directed_to: property.directedTo,
    property_age: readNumber(property.age),
    property_area: readNumber(property.area),
    property_use: property.usage,
    property_location: { lat, lng },
    city_id: place.cityId,
    district_id: place.districtId,
  };
}

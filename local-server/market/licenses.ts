import type { RegaListing } from '@/contract/generated/server';
import type { Person, StoredListing } from '../records';
import type { World } from '../world';
import { findCategory } from './categories';
import { getLandPlanNumber } from './parcels';
import { getCommercialRegistration, getNationalId } from './people';
import { findCity, findDistrict } from './places';

type Property = Pick<StoredListing, 'category' | 'area' | 'price' | 'district_id' | 'location'> &
  Partial<StoredListing>;

/** An ad license issued by the simulated regulator. */
export interface License {
  number: string;
  holder: Person;
  property: Property;
  /** Set if the license is no longer valid. */
  state?: 'expired' | 'withdrawn';
  /** Id of the user who entered the license in the app. */
  registeredBy?: number;
}

const RIYADH = 21;
const flat: Property = {
  category: 1,
  area: 140,
  price: 42000,
  beds: 3,
  age: 4,
  street_width: 15,
  district_id: 34,
  location: { lat: 24.8252, lng: 46.6418 },
};
const villa: Property = {
  category: 3,
  area: 312,
  price: 2450000,
  beds: 5,
  age: 0,
  street_width: 20,
  district_id: 36,
  location: { lat: 24.8083, lng: 46.6089 },
};

const LICENSE_EXPIRED = 10;

/** Creates the sample licenses. They cover every result that checking a license can have. */
export function createLicenses(world: World): License[] {
  const owner = world.findSampleAccount(500000002);
  const broker = world.findSampleAccount(500000003);
  if (!owner || !broker) return [];
  const expiredListings = [...world.listings.values()].filter(
    ({ user_id, status }) => user_id === owner.user_id && status === LICENSE_EXPIRED,
  );
  return [
    { number: '7100000001', holder: owner, property: flat },
    { number: '7100000002', holder: owner, property: { ...flat, beds: 2, area: 95, price: 31000 } },
    // Renewals for listings whose license has expired.
    ...expiredListings.map((property, index) => ({
      number: `710000001${index + 1}`,
      holder: owner,
      property,
    })),
    { number: '7100000021', holder: owner, property: flat, state: 'expired' },
    { number: '7100000022', holder: owner, property: flat, state: 'withdrawn' },
    { number: '7200000001', holder: broker, property: villa },
    { number: '7200000002', holder: broker, property: { ...villa, area: 400, price: 3100000 } },
  ];
}

/** The license number's second digit is 1 for a person and 2 for an establishment. */
export const getAdvertiserId = ({ number, holder }: License) =>
  number[1] === '1' ? getNationalId(holder) : getCommercialRegistration(holder);

const formatDay = (daysFromNow: number) =>
  new Date(Date.now() + daysFromNow * 86400000).toISOString().slice(0, 10);

/** Converts a license to the regulator's response. */
export function toRegaListing(license: License): RegaListing {
  const { number, holder, property } = license;
  const { category, district_id, location, area, price, beds, age, street_width } = property;
  const district = findDistrict(district_id);
  const city = findCity(district?.cityId ?? property.city_id ?? RIYADH);
  const kind = findCategory(category);
  const id = Number(number.slice(2));
  return {
    id,
    advertiser_id: getAdvertiserId(license),
    ad_license_number: number,
    deed_number: `3100${String(id).padStart(8, '0')}`,
    advertiser_name: holder.name,
    phone_number: `0${holder.phone}`,
    brokerage_and_marketing_license_number: holder.bml_license_number,
    is_constrained: false,
    is_pawned: false,
    street_width,
    property_area: area,
    property_price: price,
    number_of_rooms: beds,
    property_type: kind?.ar.replace(/ لل(بيع|إيجار)$/, ''),
    property_age: age ? `${age}` : 'جديد',
    advertisement_type: kind?.is_rent ? 'إيجار' : 'بيع',
    location: district?.ar,
    location_region: 'منطقة الرياض',
    location_region_code: '1',
    location_city: city?.ar,
    location_city_code: String(city?.id ?? ''),
    location_district: district?.ar,
    location_district_code: String(district?.id ?? ''),
    location_street: 'شارع الورود',
    location_postal_code: '13326',
    location_building_number: String(2000 + (id % 7000)),
    location_additional_number: String(6000 + (id % 3000)),
    location_longitude: location.lng,
    location_latitude: location.lat,
    property_face: 'شمالية',
    plan_number: getLandPlanNumber(district_id),
    obligations_on_the_property: 'لا يوجد',
    guarantees_and_their_duration: 'لا يوجد',
    the_borders_and_lengths_of_the_property: null,
    compliance_with_the_saudi_building_code: true,
    channels_list: ['منصة مرخصة'],
    property_usages_list: ['سكني'],
    property_utilities_list: ['كهرباء', 'مياه'],
    creation_date: formatDay(-30),
    end_date: formatDay(license.state === 'expired' ? -1 : 335),
    qr_code_url: null,
    is_latest_data: true,
    registerer_user_id: license.registeredBy,
  };
}

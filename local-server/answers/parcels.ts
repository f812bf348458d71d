/*
 * Finds land parcels for a signed-in user, either one by plan and parcel number or those closest
 * to a point. Parcels belong to districts, so the second search picks the nearest district first
 * and looks only at its parcels.
 */
import type { Resolvers } from '@/contract/generated/server';
import { requireUser } from '../context';
import { findParcel, parcelsOf } from '../market/parcels';
import { distanceKm, districts, findCity, nearest } from '../market/places';

const NEIGHBOURS = 24;

export const parcels: Resolvers = {
  GISServiceQueries: {
    find: (_, { plan, parcel }, context) => {
      requireUser(context);
      const found = findParcel(plan, parcel);
      if (!found) return null;
      const { district } = found;
      const city = findCity(district.cityId);
      // The type follows from the number: parcel 10 is commercial and 12 residential. A parcel
      // number that isn't numeric gives NaN and so counts as commercial.
      return {
        ...found,
        type: Number(parcel) % 5 ? { ar: 'سكني', en: 'Residential' } : { ar: 'تجاري', en: 'Commercial' },
        district_name: { ar: district.ar, en: district.en },
        municipality_name: { ar: `أمانة ${city?.ar}`, en: `${city?.en} Municipality` },
      };
    },
    findNearestBlockFromPoint: (_, { longitude, latitude }, context) => {
      requireUser(context);
      const point = { lat: latitude, lng: longitude };
      const district = nearest(districts, point, 3);
      // `polygon_center` holds the longitude first.
      const distance = ({ polygon_center: [lng = 0, lat = 0] }: { polygon_center: number[] }) =>
        distanceKm({ lat, lng }, point);
      // When no district is near enough, the answer is an empty list.
      return district
        ? parcelsOf(district)
            .sort((first, second) => distance(first) - distance(second))
            .slice(0, NEIGHBOURS)
        : [];
    },
  },
};

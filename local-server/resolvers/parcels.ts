/*
 * Answers two map queries about land parcels: details of one parcel by plan and number, and the
 * parcels closest to a point. Both require a user and take their data from the market modules.
 */
import type { Resolvers } from '@/contract/generated/server';
import { requireUser } from '../context';
import { createParcels, findParcel } from '../market/parcels';
import { districts, findCity, findNearest, getDistanceKm } from '../market/places';

const NEIGHBOURS = 24;

export const parcels: Resolvers = {
  GISServiceQueries: {
    find: (_, { plan, parcel }, context) => {
      requireUser(context);
      const parcelData = findParcel(plan, parcel);
      if (!parcelData) return null;
      const { district } = parcelData;
      const city = findCity(district.cityId);
      // Every fifth parcel number is commercial: 10 % 5 is 0, while 12 % 5 leaves 2 and gives
      // residential.
      return {
        ...parcelData,
        type: Number(parcel) % 5 ? { ar: 'سكني', en: 'Residential' } : { ar: 'تجاري', en: 'Commercial' },
        district_name: { ar: district.ar, en: district.en },
        municipality_name: { ar: `أمانة ${city?.ar}`, en: `${city?.en} Municipality` },
      };
    },
    findNearestBlockFromPoint: (_, { longitude, latitude }, context) => {
      requireUser(context);
      const point = { lat: latitude, lng: longitude };
      const district = findNearest(districts, point, 3);
      // `polygon_center` holds longitude first, so the destructuring order matters; swapping it
      // would sort by wrong distances.
      const getDistance = ({ polygon_center: [lng = 0, lat = 0] }: { polygon_center: number[] }) =>
        getDistanceKm({ lat, lng }, point);
      return district
        ? createParcels(district)
            .sort((first, second) => getDistance(first) - getDistance(second))
            .slice(0, NEIGHBOURS)
        : [];
    },
  },
};

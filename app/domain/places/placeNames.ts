import { cityNames } from './cityNames';
import { districtGroups, unassignedDistrictNames } from './districtNames';

type NamesById = Readonly<Record<number, string>>;

const englishNames = (rows: readonly (readonly [number, string, string])[]): NamesById =>
  Object.fromEntries(rows.map(([id, , en]) => [id, en]));

/**
 * English place names by id. Analytics uses them so that a place has the same name in both app languages. A
 * direction is a part of a city, such as "North of Riyadh".
 */
export const citiesDistrictsDirections: Record<'cities' | 'districts' | 'directions', NamesById> = {
  cities: englishNames(cityNames),
  districts: {
    ...englishNames(districtGroups.flatMap((group) => group.districts)),
    ...unassignedDistrictNames,
  },
  directions: {
    1: 'South of Riyadh',
    2: 'South of Jeddah',
    3: 'East of Riyadh',
    4: 'North of Riyadh',
    5: 'North of Jeddah',
    6: 'West of Riyadh',
  },
};

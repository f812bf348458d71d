import { cityNames } from './cityNames';
import { districtGroups, otherDistrictNames } from './districtNames';

type NamesById = Readonly<Record<number, string>>;

const englishNames = (rows: readonly (readonly [number, string, string])[]): NamesById =>
  Object.fromEntries(rows.map(([id, , en]) => [id, en]));

/** English place names by the server's ids, for reports that name places the same in either language. */
export const citiesDistrictsDirections: Record<'cities' | 'districts' | 'directions', NamesById> = {
  cities: englishNames(cityNames),
  districts: {
    ...englishNames(districtGroups.flatMap((group) => group.districts)),
    ...otherDistrictNames,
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

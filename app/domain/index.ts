export { cityNames } from './places/cityNames';
export { districtGroups } from './places/districtNames';
export { citiesDistrictsDirections } from './places/placeNames';

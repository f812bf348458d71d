export { CityPicker } from './CityPicker';
export { geoCodeQuery, placeNames, useGeoCode } from './geoCode';
export { LocationInput } from './LocationInput';
export { LocationSelectInput } from './LocationSelectInput';
export { PlaceDialog, type PlaceSearchProps } from './PlaceDialog';
export { placeLabel } from './placeLabel';
export { useIsLocating } from './useIsLocating';
export { usePinnedRegion } from './usePinnedRegion';

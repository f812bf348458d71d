export { CityPicker } from './CityPicker';
export { geoCodeQuery, getLocalizedPlaceNames, useGeoCode } from './geoCode';
export { getLocalizedPlaceName } from './getLocalizedPlaceName';
export { LocationInput } from './LocationInput';
export { LocationSelectInput } from './LocationSelectInput';
export { PlaceDialog, type PlaceSearchProps } from './PlaceDialog';
export { useIsLoadingChosenPlace } from './useIsLoadingChosenPlace';
export { useLocationInputValue } from './useLocationInputValue';

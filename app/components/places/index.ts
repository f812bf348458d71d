export { CityPicker } from './CityPicker';
export { LocationSelectInput } from './LocationSelectInput';
export { placeLabel } from './placeLabel';
export { useIsLocating } from './useIsLocating';

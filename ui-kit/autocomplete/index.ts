export { LocationAutoComplete } from './LocationAutoComplete';
export { LocationChoiceInput } from './LocationChoiceInput';
export { TarvikAutoCompleteInput } from './TarvikAutoCompleteInput';

export { CategoryFilters } from './CategoryFilters';
export { SearchFieldInput } from './SearchFieldInput';

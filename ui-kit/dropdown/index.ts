export { TarvikDropdown } from './TarvikDropdown';

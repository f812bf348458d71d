export { TarvikDropdown, type TarvikDropdownProps } from './TarvikDropdown';

/*
 * Defines the contract types by their icons; a new type also has to be added to the ordered list.
 */
import House from 'lucide-react-native/icons/house';
import Store from 'lucide-react-native/icons/store';

export const iconsMapping = { residential: House, commercial: Store };

export type ContractType = keyof typeof iconsMapping;

export const contractTypes: readonly ContractType[] = ['residential', 'commercial'];

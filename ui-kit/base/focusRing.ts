import { Platform } from 'react-native';

// Returns a data attribute that the focus ring styles in `root/page.web.ts` refer to. Android has its own
// focus ring.
const toDataAttribute = (name: string): object => (Platform.OS === 'web' ? { dataSet: { [name]: '' } } : {});

/** For a button that is only text: the browser shows the focus ring around the letters. */
export const focusRingAroundText = toDataAttribute('text');
/**
 * Props for a view with rounded corners. The focus ring of the pressable inside the view then has the same
 * corners.
 */
export const childFocusRingWithSameCorners = toDataAttribute('shape');

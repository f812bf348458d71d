import { Platform } from 'react-native';

// For the page's rules on how the keyboard's focus is drawn; Android has its own.
const mark = (name: string): object => (Platform.OS === 'web' ? { dataSet: { [name]: '' } } : {});

/** For a button that is nothing but a text. */
export const focusAroundText = mark('text');
/** For a view that gives the pressable inside its corners. */
export const focusInShape = mark('shape');

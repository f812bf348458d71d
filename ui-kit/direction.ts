import { Platform, type TextStyle } from 'react-native';

const isWeb = Platform.OS === 'web';

/**
 * Browsers align by the first letter, so Latin text and an empty field's
 * placeholder would stand on the wrong side. Android starts at the reading
 * start by itself.
 */
export const readingStart = (isWeb ? { textAlign: 'start' } : {}) as TextStyle;

/**
 * Keeps what is inside from left to right in both languages. Browsers take it
 * as a property, Android as a style: give both.
 */
export const leftToRight: object = isWeb ? { dir: 'ltr' } : {};
export const leftToRightStyle: { direction?: 'ltr' } = isWeb ? {} : { direction: 'ltr' };

/** Without letters browsers take a field for Latin and set its placeholder's last dots before the first word. */
export const readingOrderOfPlaceholder: object = isWeb ? { dir: '' } : {};

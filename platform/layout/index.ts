import { I18nManager } from 'react-native';

export const isRightToLeft = () => I18nManager.isRTL;

/** Android keeps the direction and lays out by it from the next start on. */
export function setRightToLeft(rightToLeft: boolean) {
  I18nManager.allowRTL(rightToLeft);
  I18nManager.forceRTL(rightToLeft);
  // "left" and "right" stay the physical sides, as in a browser.
  I18nManager.swapLeftAndRightInRTL(false);
}

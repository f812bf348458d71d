import { I18nManager } from 'react-native';

export const isRightToLeft = () => I18nManager.isRTL;

/** Saves the layout direction. Android applies it from the next start of the app. */
export function setRightToLeft(rightToLeft: boolean) {
  I18nManager.allowRTL(rightToLeft);
  I18nManager.forceRTL(rightToLeft);
  // Don't swap `left` and `right` in styles: they mean the physical sides, as in a browser.
  I18nManager.swapLeftAndRightInRTL(false);
}

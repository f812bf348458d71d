export const isRightToLeft = () => document.documentElement.dir === 'rtl';

/** Sets the page's direction, and also its language, by which screen readers choose their voice. */
export function setRightToLeft(rightToLeft: boolean) {
  Object.assign(
    document.documentElement,
    rightToLeft ? { dir: 'rtl', lang: 'ar' } : { dir: 'ltr', lang: 'en' },
  );
}

export const isRightToLeft = () => document.documentElement.dir === 'rtl';

/** Screen readers choose their voice by the page's language, and it has one for each direction. */
export function setRightToLeft(rightToLeft: boolean) {
  Object.assign(
    document.documentElement,
    rightToLeft ? { dir: 'rtl', lang: 'ar' } : { dir: 'ltr', lang: 'en' },
  );
}

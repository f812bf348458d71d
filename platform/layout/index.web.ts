export const isRightToLeft = () => document.documentElement.dir === 'rtl';

export function setRightToLeft(rightToLeft: boolean) {
  document.documentElement.dir = rightToLeft ? 'rtl' : 'ltr';
}

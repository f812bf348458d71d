/** Browsers have no system bars. */
export const useAppWindowInsets = () => ({ top: 0, bottom: 0 });

import { createContext, useContext } from 'react';

export const ShownTab = createContext(true);

/** Tabs stay drawn beside the one that is looked at. What moves or sounds in them stops. */
export const useIsShownTab = () => useContext(ShownTab);

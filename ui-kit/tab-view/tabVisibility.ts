import { createContext, useContext } from 'react';

export const TabVisibilityContext = createContext(true);

/**
 * Returns whether the tab around the component is visible. Hidden tabs stay mounted and must stop their
 * animations and sounds.
 */
export const useIsTabVisible = () => useContext(TabVisibilityContext);

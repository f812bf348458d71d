/** Whether the store's own update has begun. A browser gets the newest version with the page. */
export const startStoreUpdate = async (): Promise<boolean> => false;

/** Always returns false: browsers load the newest version with the page. */
export const startBlockingAppUpdate = async (): Promise<boolean> => false;

import { startUpdate } from 'expo-in-app-updates';

/**
 * Starts an update from the app store. The user can't use the app during the update. Returns whether the
 * update started.
 */
export const startBlockingAppUpdate = async (): Promise<boolean> => startUpdate(true).catch(() => false);

import { startUpdate } from 'expo-in-app-updates';

/** Whether the store's own update, which covers the app until it is done, has begun. */
export const startStoreUpdate = async (): Promise<boolean> => startUpdate(true).catch(() => false);

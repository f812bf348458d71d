import { storage } from '@/platform/storage';
import { captureException } from './crashReporting';

export async function getFromStorage<Value>(key: string): Promise<Value | null>;
export async function getFromStorage<Value>(key: string, fallback: Value): Promise<Value>;
export async function getFromStorage<Value>(key: string, fallback: Value | null = null) {
  let text: string | null;
  try {
    text = await storage.getItem(key);
  } catch (error) {
    captureException(error, { storage: key });
    return fallback;
  }
  try {
    return (JSON.parse(text ?? 'null') as Value | null) ?? fallback;
  } catch {
    // Not written by us: the text itself is the value.
    return text;
  }
}

export async function setInStorage(key: string, value: unknown) {
  try {
    await storage.setItem(key, JSON.stringify(value ?? null));
  } catch (error) {
    captureException(error, { storage: key });
  }
}

export async function multiRemoveFromStorage(keys: string[]) {
  try {
    await storage.removeItems(keys);
    return true;
  } catch (error) {
    captureException(error);
    return false;
  }
}

import { storage } from '@/platform/storage';
import { captureException } from './crashReporting';
import type { Parser } from './parsers';

/**
 * A key of the device storage. Stored data may be damaged or written by another version of the app: `parse`
 * checks the data, and `fallback` replaces invalid data.
 */
interface StorageKey<Value> {
  name: string;
  parse: Parser<Value>;
  fallback: Value;
}

export const defineStorageKey = <Value>(
  name: string,
  parse: Parser<Value>,
  fallback: NoInfer<Value>,
): StorageKey<Value> => ({ name, parse, fallback });

// Values that couldn't be stored because the device is full. They are kept in memory until the app is closed.
const unsavedTexts = new Map<string, string>();

function parseStoredText(text: string | null): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    // Not JSON, so the app didn't write this value. Use the text itself.
    return text;
  }
}

export async function getFromStorage<Value>({ name, parse, fallback }: StorageKey<Value>): Promise<Value> {
  try {
    return parse(parseStoredText(unsavedTexts.get(name) ?? (await storage.getItem(name)))) ?? fallback;
  } catch (error) {
    captureException(error, { storage: name });
    return fallback;
  }
}

/** Stores the value. Returns whether the device has saved it. */
export async function setInStorage<Value>({ name }: StorageKey<Value>, value: NoInfer<Value>) {
  const text = JSON.stringify(value ?? null);
  try {
    await storage.setItem(name, text);
    unsavedTexts.delete(name);
    return true;
  } catch (error) {
    unsavedTexts.set(name, text);
    captureException(error, { storage: name });
    return false;
  }
}

export async function multiRemoveFromStorage(keys: Pick<StorageKey<unknown>, 'name'>[]) {
  const names = keys.map(({ name }) => name);
  for (const name of names) unsavedTexts.delete(name);
  try {
    await storage.removeItems(names);
    return true;
  } catch (error) {
    captureException(error);
    return false;
  }
}

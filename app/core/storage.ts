import { storage } from '@/platform/storage';
import { captureException } from './crashReporting';
import type { Shape } from './shapes';

/**
 * What lies in storage may be damaged, or written by another version: each key says what it takes,
 * and what holds in place of all else.
 */
export interface StorageKey<Value> {
  name: string;
  shape: Shape<Value>;
  fallback: Value;
}

export const storageKey = <Value>(
  name: string,
  shape: Shape<Value>,
  fallback: NoInfer<Value>,
): StorageKey<Value> => ({ name, shape, fallback });

// What a full device did not take holds until the app ends.
const unsaved = new Map<string, string>();

function parse(text: string | null): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    // Not written by us: the text itself is the value.
    return text;
  }
}

export async function getFromStorage<Value>({ name, shape, fallback }: StorageKey<Value>): Promise<Value> {
  try {
    return shape(parse(unsaved.get(name) ?? (await storage.getItem(name)))) ?? fallback;
  } catch (error) {
    captureException(error, { storage: name });
    return fallback;
  }
}

/** Whether the device took it. */
export async function setInStorage<Value>({ name }: StorageKey<Value>, value: NoInfer<Value>) {
  const text = JSON.stringify(value ?? null);
  try {
    await storage.setItem(name, text);
    unsaved.delete(name);
    return true;
  } catch (error) {
    unsaved.set(name, text);
    captureException(error, { storage: name });
    return false;
  }
}

export async function multiRemoveFromStorage(keys: Pick<StorageKey<unknown>, 'name'>[]) {
  const names = keys.map(({ name }) => name);
  for (const name of names) unsaved.delete(name);
  try {
    await storage.removeItems(names);
    return true;
  } catch (error) {
    captureException(error);
    return false;
  }
}

import type { KeyValueStorage } from './types';

export const storage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItems: async (keys) => {
    for (const key of keys) localStorage.removeItem(key);
  },
};

import { setDefaultEventParameters } from '@/app/core/analytics';
import { appConfig, type Language } from '@/app/core/config';
import { parseString } from '@/app/core/parsers';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';
import { setRightToLeft } from '@/platform/layout';

const KEY = defineStorageKey('last_language', parseString, '');

/**
 * Switches the language. Texts change immediately. On Android, the layout direction changes only at the next
 * start. Wait for the returned promise before restarting the app, or the choice may not be stored.
 */
export async function switchLanguage(lang: Language) {
  const stored = setInStorage(KEY, lang);
  setRightToLeft(lang === 'ar');
  appConfig.lang = lang;
  setDefaultEventParameters(lang);
  await stored;
}

export async function setupLanguage() {
  const stored = await getFromStorage(KEY);
  await switchLanguage(stored.includes('en') ? 'en' : 'ar');
}

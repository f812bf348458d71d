import { setDefaultEventParameters } from '@/app/core/analytics';
import { appConfig, type Language } from '@/app/core/config';
import { aText } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import { setRightToLeft } from '@/platform/layout';

const KEY = storageKey('last_language', aText, '');

/**
 * The new language holds at once, the new direction from the next start of the app. Restart only
 * after this has resolved, or the choice may not be stored yet.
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

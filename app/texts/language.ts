import { setDefaultEventParameters } from '@/app/core/analytics';
import { appConfig, type Language } from '@/app/core/config';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import { setRightToLeft } from '@/platform/layout';

/**
 * The new language holds at once, the new direction from the next start of the app. Restart only
 * after this has resolved, or the choice may not be stored yet.
 */
export async function switchLanguage(lang: Language) {
  const stored = setInStorage('last_language', lang);
  setRightToLeft(lang === 'ar');
  appConfig.lang = lang;
  setDefaultEventParameters(lang);
  await stored;
}

export async function setupLanguage() {
  const stored = await getFromStorage<unknown>('last_language');
  await switchLanguage(String(stored).includes('en') ? 'en' : 'ar');
}

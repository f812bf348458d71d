import { appConfig } from '@/app/core/config';
import { switchLanguage } from '@/app/texts';
import { restartApp } from '@/platform/restart';

export const getOtherLanguage = () => (appConfig.lang === 'ar' ? 'en' : 'ar');

/** Switches between Arabic and English, and restarts the app because the layout direction changes too. */
export async function toggleLanguage() {
  await switchLanguage(getOtherLanguage());
  restartApp();
}

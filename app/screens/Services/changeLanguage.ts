import { appConfig } from '@/app/core/config';
import { switchLanguage } from '@/app/texts';
import { restartApp } from '@/platform/restart';

export const otherLanguage = () => (appConfig.lang === 'ar' ? 'en' : 'ar');

/** The whole layout turns round with it, which takes a new start. */
export async function changeLanguage() {
  await switchLanguage(otherLanguage());
  restartApp();
}

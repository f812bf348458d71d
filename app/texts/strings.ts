import { appConfig } from '@/app/core/config';
import { type TranslationKey, translations } from './table';

type Values = Record<string, string | number | boolean | null | undefined>;

const table: Record<string, { ar: string; en: string } | undefined> = translations;

/**
 * Converts a text to a translation key, for keys that are built at run time or sent by the server. `strings`
 * shows a key without a translation as it is.
 */
export const asTranslationKey = (text: string | null | undefined) => (text ?? '') as TranslationKey;

/**
 * Makes a text without letters, such as a range of dates, start from the right in Arabic. Otherwise the
 * browser shows the start of the range on the left.
 */
export const startFromRightInArabic = (text: string) => (appConfig.lang === 'ar' ? `\u200f${text}` : text);

/**
 * Returns the translation of a key. If `params` is a text, it fills every placeholder. If `params` is an
 * object, its values fill the placeholders by name.
 */
export function strings(key: TranslationKey | '' | null | undefined, params?: string | Values) {
  if (!key) return '';
  const text = table[key]?.[appConfig.lang] ?? key;
  if (!params) return text;
  return text.replace(/\{\{(.*?)\}\}/g, (_, name: string) =>
    typeof params === 'string' ? params : String(params[name] ?? ''),
  );
}

import { appConfig } from '@/app/core/config';
import { type TranslationKey, translations } from './table';

type Values = Record<string, string | number | boolean | null | undefined>;

const table: Record<string, { ar: string; en: string } | undefined> = translations;

/**
 * For keys that are put together at run time or sent by the server. What has no row in the table
 * is shown as it stands.
 */
export const asTranslationKey = (text: string | null | undefined) => (text ?? '') as TranslationKey;

/**
 * Without a letter in it a browser writes a text from the left: what comes first would stand last
 * for whoever reads Arabic.
 */
export const fromTheRight = (range: string) => (appConfig.lang === 'ar' ? `\u200f${range}` : range);

/** A text as `params` fills every placeholder, a record each by its name. */
export function strings(key: TranslationKey | '' | null | undefined, params?: string | Values) {
  if (!key) return '';
  const text = table[key]?.[appConfig.lang] ?? key;
  if (!params) return text;
  return text.replace(/\{\{(.*?)\}\}/g, (_, name: string) =>
    typeof params === 'string' ? params : String(params[name] ?? ''),
  );
}

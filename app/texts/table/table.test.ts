import { readdirSync } from 'node:fs';
import { translations } from '.';

const rows = Object.entries(translations);
const placeholders = (text: string) => [...new Set(text.match(/\{\{.*?\}\}/g))].sort();

test('the table contains every file, and no key is defined in two files', () => {
  const keys = readdirSync(__dirname)
    .filter((file) => !/^index|test/.test(file))
    .flatMap((file) => Object.values<object>(require(`./${file}`)).flatMap(Object.keys));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  expect(new Set(keys)).toEqual(new Set(Object.keys(translations)));
});

test('only the texts of three keys are empty', () => {
  const empty = rows.flatMap(([key, row]) => [row.ar ? [] : `${key} ar`, row.en ? [] : `${key} en`].flat());
  expect(empty.sort()).toEqual([
    'ad_fee_detail_line_1 en',
    'ad_status_0 ar',
    'ad_status_0 en',
    'ad_status_null ar',
    'ad_status_null en',
  ]);
});

test('both languages have the same placeholders, except in three texts', () => {
  const different = rows.filter(([, { ar, en }]) => `${placeholders(ar)}` !== `${placeholders(en)}`);
  expect(different.map(([key]) => key).sort()).toEqual([
    'delete_message_confirm',
    'loan_installment_count',
    'pgk_subscription_fees',
  ]);
});

test('only the expected texts contain invisible characters', () => {
  const visible = (text: string) =>
    text.replace(/[\u00a0\u200b-\u200f\u202a-\u202e\u2066-\u2069\ufeff]/g, '');
  const marked = rows.filter(([, { ar, en }]) => visible(ar) !== ar || visible(en) !== en);
  expect(marked.map(([key]) => key).sort()).toEqual([
    'brigadier_general',
    'calculate_button',
    'captain',
    'colonel',
    'corporal',
    'first_class_sergeant',
    'general',
    'job',
    'lieutenant',
    'lieutenant_colonel',
    'major',
    'master_sergeant',
    'no_result_found',
    'recalculate_button',
    'user_reported_successfully',
    'vice_sergeant',
  ]);
  expect(translations.captain.ar).toBe('\u202bنقيب\u202c');
  expect(translations.no_result_found.ar).toMatch(/^\u00a0\S/);
});

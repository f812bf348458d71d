export * from './dates';
export * from './language';
export * from './strings';
export type { TranslationKey } from './table';

export type { FinancingTexts, ReportReasons as ReportReason } from '@/contract/generated';
export * from './listings';
export * from './owner';
export * from './partnerCopy';
export * from './search';
export * from './visitors';

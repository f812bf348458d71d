export type { FinancingTexts, ReportReasons as ReportReason } from '@/contract/generated';
export * from './owner';
export * from './partnerCopy';
export * from './record';
export * from './search';
export * from './visitors';

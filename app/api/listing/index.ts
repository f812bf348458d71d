export type { FinancingTexts, ListingFullDetails, ReportReasons as ReportReason } from '@/contract/generated';
export * from './further/owner';
export * from './further/partnerCopy';
export * from './further/visitors';
export * from './listings';
export * from './search';

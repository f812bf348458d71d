export * from './further/owner';
export * from './further/partnerCopy';
export * from './further/visitors';
export * from './listings';
export * from './search';
export type * from './types';

export * from './further/details';
export * from './further/partnerCopy';
export * from './further/visitors';
export * from './listings';
export * from './search';
export type * from './types';

export * from './account';
export * from './recentCalls';
export * from './users';

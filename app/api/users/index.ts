export * from './account';
export * from './identity';
export * from './recentCalls';
export * from './users';

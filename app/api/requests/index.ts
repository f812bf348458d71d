export * from './others';
export * from './saved';

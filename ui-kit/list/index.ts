export { List } from './List';
export type { ListHandle, ListProps } from './types';

export { Pager } from './Pager';
export { revealTab } from './revealTab';
export { type TabViewHandle, TarvikTabView } from './TarvikTabView';

export { Pager } from './Pager';
export { scrollToTab } from './scrollToTab';
export { TabBar } from './TabBar';
export { type TabViewHandle, TarvikTabView } from './TarvikTabView';
export { useIsTabVisible } from './tabVisibility';

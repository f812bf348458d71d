export { Pager } from './Pager';
export { revealTab } from './revealTab';
export { useIsShownTab } from './shownTab';
export { TabBar } from './TabBar';
export { type TabViewHandle, TarvikTabView } from './TarvikTabView';

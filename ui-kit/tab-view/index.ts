export { type TabViewHandle, TarvikTabView } from './TarvikTabView';

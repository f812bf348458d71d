import { StatusBar } from 'react-native';
import { getSize } from '@/ui-kit';

const statusBar = StatusBar.currentHeight ?? 24;

export const PREVIEW_HEIGHT = getSize(360, 50).height + 10;
export const MAX_HEIGHT = PREVIEW_HEIGHT + statusBar;
export const headerSizes = { buttonTop: statusBar + 10 };

import { StatusBar } from 'react-native';
import { getSize } from '@/ui-kit';

const statusBar = StatusBar.currentHeight ?? 24;

export const MAX_HEIGHT = getSize(360, 50).height + statusBar + 10;
export const headerSizes = { buttonTop: statusBar + 10 };

import { getStatusBarHeight } from '@/platform/window';
import { getSize } from '@/ui-kit';

const statusBar = getStatusBarHeight() ?? 24;

export const PREVIEW_HEIGHT = getSize(360, 50).height + 10;
export const MAX_HEIGHT = PREVIEW_HEIGHT + statusBar;
export const headerSizes = { buttonTop: statusBar + 10 };

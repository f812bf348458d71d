import { statusBarHeight } from '@/platform/window';
import { getSize } from '@/ui-kit';

const statusBar = statusBarHeight() ?? 24;

export const PREVIEW_HEIGHT = getSize(360, 50).height + 10;
export const MAX_HEIGHT = PREVIEW_HEIGHT + statusBar;
export const headerSizes = { buttonTop: statusBar + 10 };

import { onOutside } from '@/platform/outside/index.web';

export const onScreenshot = (listener: () => void) => onOutside('screenshot', () => listener());

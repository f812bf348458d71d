import { onSimulatedPlatformEvent } from '@/platform/outside/index.web';

export const onScreenshot = (listener: () => void) =>
  onSimulatedPlatformEvent('screenshot', () => listener());

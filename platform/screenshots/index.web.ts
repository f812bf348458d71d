import { onSimulatedPlatformEvent } from '@/platform/simulated/index.web';

export const onScreenshot = (listener: () => void) =>
  onSimulatedPlatformEvent('screenshot', () => listener());

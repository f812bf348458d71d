import { onSimulatedPlatformEvent } from '@/platform/simulated/index.web';
import type { CallState } from './types';

export type { CallState } from './types';

export const onCallState = (listener: (state: CallState) => void) =>
  onSimulatedPlatformEvent('call', ({ state }) => listener(state));

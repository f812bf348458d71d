import { onSimulatedPlatformEvent } from '@/platform/outside/index.web';

export const onSmsMessage = (listener: (text: string) => void) =>
  onSimulatedPlatformEvent('sms', ({ text }) => listener(text));

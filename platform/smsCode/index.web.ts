import { onSimulatedPlatformEvent } from '@/platform/simulated/index.web';

export const onSecurityCodeSms = (listener: (text: string) => void) =>
  onSimulatedPlatformEvent('sms', ({ text }) => listener(text));

import { onOutside } from '@/platform/outside/index.web';

export const onSmsMessage = (listener: (text: string) => void) =>
  onOutside('sms', ({ text }) => listener(text));

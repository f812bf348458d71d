import { removeListener, startOtpListener } from 'react-native-otp-verify';

/**
 * The retriever hands over only messages that end with the app's own hash, and needs no
 * permission. On a device without it nothing comes.
 */
export function onSmsMessage(listener: (text: string) => void) {
  let stopped = false;
  startOtpListener((text) => {
    if (!stopped) listener(text);
  }).catch(() => undefined);
  return () => {
    stopped = true;
    removeListener();
  };
}

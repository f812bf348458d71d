import { removeListener, startOtpListener } from 'react-native-otp-verify';

/**
 * Reports text messages with a security code. Needs no permission, because Android's SMS Retriever returns
 * only messages that end with the app's hash. Devices without the SMS Retriever report nothing.
 */
export function onSecurityCodeSms(listener: (text: string) => void) {
  let stopped = false;
  startOtpListener((text) => {
    if (!stopped) listener(text);
  }).catch(() => undefined);
  return () => {
    stopped = true;
    removeListener();
  };
}

import { AppState } from 'react-native';
import { addListener, getOtp } from 'react-native-otp-verify';

// Without a pause, a phone that reports the same message at each start would do so endlessly.
const RESTART_DELAY = 10_000;

// Starts Android's SMS Retriever. Fails on devices that don't have it.
const startSmsRetriever = () => getOtp().catch(() => undefined);

/**
 * Reports text messages with a security code. Needs no permission, because Android's SMS Retriever returns
 * only messages that end with the app's hash.
 */
export function onSecurityCodeSms(listener: (text: string) => void) {
  let restartTimer: ReturnType<typeof setTimeout>;
  const messages = addListener((text) => {
    listener(text);
    // The SMS Retriever stops after each message. The user may request another code.
    clearTimeout(restartTimer);
    restartTimer = setTimeout(startSmsRetriever, RESTART_DELAY);
  });
  // A message that arrives while the app is in the background also stops the SMS Retriever, but isn't reported.
  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'active') startSmsRetriever();
  });
  startSmsRetriever();
  return () => {
    clearTimeout(restartTimer);
    messages.remove();
    appState.remove();
  };
}

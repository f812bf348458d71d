import AsyncStorage from '@react-native-async-storage/async-storage';
import { Linking } from 'react-native';

// Storage key of the last link that was opened before the app restarted itself. Android passes this link to
// the restarted app again, which must not open the link a second time.
const HANDLED_LINK_KEY = 'left_start_link';
let latestLink: string | null = null;

export async function getUnhandledInitialUrl(): Promise<string | null> {
  const handledLink = await AsyncStorage.getItem(HANDLED_LINK_KEY);
  if (handledLink) await AsyncStorage.removeItem(HANDLED_LINK_KEY);
  latestLink = await Linking.getInitialURL();
  return latestLink === handledLink ? null : latestLink;
}

export function onIncomingUrl(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    latestLink = url;
    listener(url);
  });
  return () => subscription.remove();
}

/** Prevents the last opened link from opening again. Call this before restarting the app. */
export async function markLatestLinkAsHandled() {
  if (latestLink) await AsyncStorage.setItem(HANDLED_LINK_KEY, latestLink);
}

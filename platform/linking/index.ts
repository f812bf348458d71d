import { Linking } from 'react-native';
import { isAllowedUrl } from './allowedUrls';

export { getUnhandledInitialUrl, onIncomingUrl } from './incomingLinks';

/** Opens a URL outside the app. Rejects if the URL isn't allowed, or no app on the device can open it. */
export async function openAllowedUrl(url: string) {
  if (!isAllowedUrl(url)) throw new Error('This URL is not allowed');
  await Linking.openURL(url);
}

import { Linking } from 'react-native';
import { isAllowedAddress } from './allowed';

export { getInitialUrl } from './startLink';

export function onUrl(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Fails when the address may not be opened, or nothing on the device opens it. */
export async function openAddress(address: string) {
  if (!isAllowedAddress(address)) throw new Error('This address cannot be opened');
  await Linking.openURL(address);
}

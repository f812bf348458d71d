import { Linking } from 'react-native';
import { isAllowedAddress } from './allowed';

export { getInitialUrl, onUrl } from './startLink';

/** Fails when the address may not be opened, or nothing on the device opens it. */
export async function openAddress(address: string) {
  if (!isAllowedAddress(address)) throw new Error('This address cannot be opened');
  await Linking.openURL(address);
}

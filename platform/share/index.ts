import * as Sharing from 'expo-sharing';
import { Linking, Share } from 'react-native';
import { getShareText, isFileUrl } from './text';
import type { ShareOptions } from './types';

export type { ShareOptions } from './types';

/** Shares a text, a link, or an image. Returns false if the system reports that the user has cancelled. */
export async function shareContent(options: ShareOptions): Promise<boolean> {
  const { title = '', url, type = 'image/png', social } = options;
  if (isFileUrl(url)) {
    await Sharing.shareAsync(url, { mimeType: type, dialogTitle: title });
    return true;
  }
  const text = getShareText(options);
  if (social === 'whatsapp') {
    await Linking.openURL(`whatsapp://send?text=${encodeURIComponent(text)}`);
    return true;
  }
  const { action } = await Share.share({ title, message: text }, { dialogTitle: title });
  return action === Share.sharedAction;
}

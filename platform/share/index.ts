import { File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';
import { Linking, Share } from 'react-native';
import { getShareText, isFileUrl } from './text';
import type { ShareOptions } from './types';

export type { ShareOptions } from './types';

function toFilePath(url: string, type: string) {
  if (!url.startsWith('data:')) return url;
  const file = new File(Paths.cache, `shared-${Date.now()}.${type.split('/')[1]}`);
  file.write(url.slice(url.indexOf(',') + 1), { encoding: 'base64' });
  return file.uri;
}

/** Shares a text, a link, or an image. Returns false if the system reports that the user has cancelled. */
export async function shareContent(options: ShareOptions): Promise<boolean> {
  const { title = '', url, type = 'image/png', social } = options;
  if (isFileUrl(url)) {
    await Sharing.shareAsync(toFilePath(url, type), { mimeType: type, dialogTitle: title });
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

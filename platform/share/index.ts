import { File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';
import { Linking, Share } from 'react-native';
import { isFile, textOf } from './text';
import type { ShareOptions } from './types';

export type { ShareOptions } from './types';

function fileOf(url: string, type: string) {
  if (!url.startsWith('data:')) return url;
  const file = new File(Paths.cache, `shared-${Date.now()}.${type.split('/')[1]}`);
  file.write(url.slice(url.indexOf(',') + 1), { encoding: 'base64' });
  return file.uri;
}

/** Whether the content was handed on. */
export async function shareContent(options: ShareOptions): Promise<boolean> {
  const { title = '', url, type = 'image/png', social } = options;
  if (isFile(url)) {
    await Sharing.shareAsync(fileOf(url, type), { mimeType: type, dialogTitle: title });
    return true;
  }
  const text = textOf(options);
  if (social === 'whatsapp') {
    await Linking.openURL(`whatsapp://send?text=${encodeURIComponent(text)}`);
    return true;
  }
  const { action } = await Share.share({ title, message: text }, { dialogTitle: title });
  return action === Share.sharedAction;
}

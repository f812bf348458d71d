import { Image, StyleSheet } from 'react-native';
import { TarvikImage } from '@/app/components';
import { appConfig } from '@/app/core/config';
import type { DraftMediaItem } from '@/app/state';

/** Fills what it lies in: the file on the device as long as there is one, else the stored picture. */
export function DraftPhoto({ img }: { img: DraftMediaItem }) {
  if (img.localPath) return <Image source={{ uri: img.localPath }} style={StyleSheet.absoluteFill} />;
  return (
    <TarvikImage source={{ uri: `${appConfig.s3Images}/${img.name}` }} style={StyleSheet.absoluteFill} />
  );
}

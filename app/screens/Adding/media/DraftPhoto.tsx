import { Image, StyleSheet } from 'react-native';
import { TarvikImage } from '@/app/components';
import { appConfig } from '@/app/core/config';
import type { DraftMediaItem } from '@/app/state';

/**
 * Shows a photo of the draft: the local file if there is one, otherwise the uploaded picture. Fills its
 * parent view.
 */
export function DraftPhoto({ img }: { img: DraftMediaItem }) {
  if (img.localPath) return <Image source={{ uri: img.localPath }} style={StyleSheet.absoluteFill} />;
  return (
    <TarvikImage
      source={{ uri: `${appConfig.s3Images}/${img.name}` }}
      style={StyleSheet.absoluteFill}
      // Decodes the photo at the size of its tile, because a listing can have 30 photos.
      resizeMethod="resize"
    />
  );
}

import { Image, View } from 'react-native';
import type { SvgPictureProps } from './types';

/** Shows an SVG image from the server. Uses an image element, because inline SVG could run scripts. */
export function SvgPicture({ uri, size }: SvgPictureProps) {
  const style = { width: size, height: size };
  return (
    <View style={style}>{uri ? <Image source={{ uri }} style={style} resizeMode="contain" /> : null}</View>
  );
}

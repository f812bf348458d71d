import { Image, View } from 'react-native';
import type { SvgPictureProps } from './types';

export type { SvgPictureProps } from './types';

/** Always a picture: as markup, a drawing could run scripts in the page. */
export function SvgPicture({ uri, size }: SvgPictureProps) {
  const style = { width: size, height: size };
  return (
    <View style={style}>{uri ? <Image source={{ uri }} style={style} resizeMode="contain" /> : null}</View>
  );
}

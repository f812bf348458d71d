import { View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import type { SvgPictureProps } from './types';

// Shows nothing if the image fails to load. By default, the library logs an error.
const ignoreError = () => undefined;

/** Shows an SVG image from the server. */
export function SvgPicture({ uri, size }: SvgPictureProps) {
  return (
    <View style={{ width: size, height: size }}>
      {/* The key keeps a late response for an earlier URL from replacing the current image. */}
      {uri ? <SvgUri key={uri} uri={uri} width={size} height={size} onError={ignoreError} /> : null}
    </View>
  );
}

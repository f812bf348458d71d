import { View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import type { SvgPictureProps } from './types';

export type { SvgPictureProps } from './types';

// The library's own answer is an error on the console.
const leaveEmpty = () => undefined;

/** An SVG drawing from the server. */
export function SvgPicture({ uri, size }: SvgPictureProps) {
  return (
    <View style={{ width: size, height: size }}>
      {/* Without a key the drawing of an earlier address could arrive last, and stay. */}
      {uri ? <SvgUri key={uri} uri={uri} width={size} height={size} onError={leaveEmpty} /> : null}
    </View>
  );
}

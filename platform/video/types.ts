import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  uri: string;
  paused?: boolean;
  /** Set this while the video is out of view. The video then pauses until the user starts it again. */
  hidden?: boolean;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}

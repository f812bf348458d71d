import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  uri: string;
  paused?: boolean;
  /** Set this while the video is out of view. The video then pauses until the user starts it again. */
  hidden?: boolean;
  /** How the video fills the player. Default: "cover". */
  fit?: 'cover' | 'contain';
  onError?: () => void;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}

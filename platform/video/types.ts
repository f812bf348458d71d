import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  uri: string;
  paused?: boolean;
  /** Out of sight it stops, and starts again only when its user says so. */
  hidden?: boolean;
  /** How the picture fills the player; "cover" when left out. */
  fit?: 'cover' | 'contain';
  onError?: () => void;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}

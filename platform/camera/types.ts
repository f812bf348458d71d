import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoRecording {
  path: string;
  mime: string;
  duration: number;
}

export interface CameraRecorderHandle {
  /** Records until `stop` is called. The recording's `duration` is in seconds. */
  record(): Promise<VideoRecording>;
  stop(): void;
}

export interface CameraRecorderProps {
  ref?: Ref<CameraRecorderHandle>;
  active: boolean;
  onReady?: () => void;
  style?: StyleProp<ViewStyle>;
}

import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import type { CameraRecorderProps } from './types';

export type { CameraRecorderHandle, VideoRecording } from './types';

/** Shows the back camera, and records video with sound in up to 2160p. */
export function CameraRecorder({ ref, active, onReady, style }: CameraRecorderProps) {
  const camera = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    async record() {
      const startTime = Date.now();
      const recording = await camera.current?.recordAsync();
      if (!recording) throw new Error('Nothing was recorded');
      return { path: recording.uri, mime: 'video/mp4', duration: (Date.now() - startTime) / 1000 };
    },
    stop: () => camera.current?.stopRecording(),
  }));

  // Unmount `CameraView` to turn off the camera: its own `active` prop works only on iOS.
  return (
    active && (
      <CameraView
        ref={camera}
        facing="back"
        mode="video"
        videoQuality="2160p"
        onCameraReady={onReady}
        style={style}
      />
    )
  );
}

import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import type { CameraRecorderProps } from './types';

export type { CameraRecorderHandle, CameraRecorderProps, VideoRecording } from './types';

/** The back camera, with sound, at its highest resolution. */
export function CameraRecorder({ ref, active, onReady, style }: CameraRecorderProps) {
  const camera = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    async record() {
      const started = Date.now();
      const recording = await camera.current?.recordAsync();
      if (!recording) throw new Error('Nothing was recorded');
      return { path: recording.uri, mime: 'video/mp4', duration: (Date.now() - started) / 1000 };
    },
    stop: () => camera.current?.stopRecording(),
  }));

  // The library's own `active` is for iOS: here the camera is on for as long as its view stands.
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

import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { addressOf } from '@/platform/files/fileAddress';
import type { CameraRecorderProps } from './types';
import { useCameraStream } from './useCameraStream';

export type { CameraRecorderHandle, CameraRecorderProps, VideoRecording } from './types';

export function CameraRecorder({ ref, active, onReady, style }: CameraRecorderProps) {
  const { video, stream } = useCameraStream(active, true);
  const recorder = useRef<MediaRecorder>(null);
  const ready = useRef(onReady);
  ready.current = onReady;

  useEffect(() => {
    if (stream) ready.current?.();
  }, [stream]);

  useImperativeHandle(ref, () => ({
    async record() {
      if (!stream) throw new Error('The camera is not ready');
      const mime = MediaRecorder.isTypeSupported('video/mp4') ? 'video/mp4' : 'video/webm';
      const running = new MediaRecorder(stream, { mimeType: mime });
      recorder.current = running;
      const started = Date.now();
      const data = new Promise<Blob>((resolve) => {
        running.ondataavailable = (event) => resolve(event.data);
      });
      running.start();
      // The recorder's own type lists its codecs, and gets lost on the way to an upload.
      const film = new Blob([await data], { type: mime });
      const path = addressOf(film, `video.${mime.split('/')[1]}`);
      return { path, mime, duration: (Date.now() - started) / 1000 };
    },
    stop() {
      if (recorder.current?.state === 'recording') recorder.current.stop();
    },
  }));

  return (
    <View style={style}>
      <video ref={video} muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
}

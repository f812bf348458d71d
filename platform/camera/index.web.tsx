import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { createFileUrl } from '@/platform/files/blobUrl';
import type { CameraRecorderProps } from './types';
import { useCameraStream } from './useCameraStream';

export type { CameraRecorderHandle, VideoRecording } from './types';

export function CameraRecorder({ ref, active, onReady, style }: CameraRecorderProps) {
  const { video, stream } = useCameraStream(active, true);
  const recorder = useRef<MediaRecorder>(null);
  const reportReady = useEffectEvent(() => onReady?.());
  useEffect(() => {
    if (stream) reportReady();
  }, [stream]);

  useImperativeHandle(ref, () => ({
    async record() {
      if (!stream) throw new Error('The camera is not ready');
      const mime = MediaRecorder.isTypeSupported('video/mp4') ? 'video/mp4' : 'video/webm';
      const mediaRecorder = new MediaRecorder(stream, { mimeType: mime });
      recorder.current = mediaRecorder;
      const startTime = Date.now();
      const data = new Promise<Blob>((resolve) => {
        mediaRecorder.ondataavailable = (event) => resolve(event.data);
      });
      mediaRecorder.start();
      // Use the plain MIME type, such as "video/mp4". The recorder's own type also lists codecs.
      const recording = new Blob([await data], { type: mime });
      const path = createFileUrl(recording, `video.${mime.split('/')[1]}`);
      return { path, mime, duration: (Date.now() - startTime) / 1000 };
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

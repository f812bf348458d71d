import { useEffect, useRef, useState } from 'react';

/**
 * Streams the camera into the `<video>` element that has the returned ref `video`. Prefers the back camera.
 */
export function useCameraStream(active: boolean, withAudio = false) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();

  useEffect(() => {
    if (!active || !navigator.mediaDevices) return;
    let isStopped = false;
    let openedStream: MediaStream | undefined;
    const stop = () => openedStream?.getTracks().forEach((track) => void track.stop());

    navigator.mediaDevices
      .getUserMedia({ video: { facingMode: 'environment', width: { ideal: 1920 } }, audio: withAudio })
      .then(async (mediaStream) => {
        openedStream = mediaStream;
        if (isStopped || !video.current) return stop();
        video.current.srcObject = mediaStream;
        await video.current.play();
        if (!isStopped) setStream(mediaStream);
      })
      // Fails without a camera, or without the permission to use it. The video then stays black.
      .catch(stop);
    return () => {
      isStopped = true;
      stop();
      setStream(undefined);
    };
  }, [active, withAudio]);

  return { video, stream };
}

import { useEffect, useRef, useState } from 'react';

/**
 * The browser's camera behind a <video>, the one at the back where there are two. It is off while
 * not active.
 */
export function useCameraStream(active: boolean, withSound = false) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();

  useEffect(() => {
    if (!active || !navigator.mediaDevices) return;
    let isOver = false;
    let opened: MediaStream | undefined;
    const stop = () => opened?.getTracks().forEach((track) => void track.stop());

    navigator.mediaDevices
      .getUserMedia({ video: { facingMode: 'environment', width: { ideal: 1920 } }, audio: withSound })
      .then(async (given) => {
        opened = given;
        if (isOver || !video.current) return stop();
        video.current.srcObject = given;
        await video.current.play();
        if (!isOver) setStream(given);
      })
      // Refused, or without a camera: the view stays black.
      .catch(stop);
    return () => {
      isOver = true;
      stop();
      setStream(undefined);
    };
  }, [active, withSound]);

  return { video, stream };
}

/*
 * One button both starts and stops the camera, and `start` is the state that ties it together: it
 * is set when a recording begins, runs the timer, and decides whether `toggle` is `record` or
 * `stop`. The finished recording comes back through the promise that `record` awaits, not through
 * `stop`, so the length check and the call to `keep` are made there.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { MAX_DURATION } from '@/app/state';
import { strings } from '@/app/texts';
import type { CameraRecorderHandle, VideoRecording } from '@/platform/camera';
import { toast } from '@/ui-kit';

/** Counts the seconds of a recording, and ends one that is too long without keeping it. */
export function useRecording(
  camera: RefObject<CameraRecorderHandle | null>,
  keep: (recording: VideoRecording) => void,
) {
  const [start, setStart] = useState<number>();
  const [seconds, setSeconds] = useState(0);
  const isOpen = useRef(true);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  useEffect(() => {
    if (!start) return undefined;
    let counted = 0;
    const tick = setInterval(() => {
      // This tests the count of the previous tick. With a limit of 60, the tick at 61 seconds
      // stores 61, and the tick at 62 seconds stops the camera.
      if (counted > MAX_DURATION) {
        clearInterval(tick);
        setStart(undefined);
        camera.current?.stop();
        toast({ body: strings('alert_max_duration', { number: MAX_DURATION }) });
        return;
      }
      counted = Math.round((Date.now() - start) / 1000);
      setSeconds(counted);
    }, 1000);
    // Clearing or replacing `start` runs this cleanup, so the next recording counts from 0.
    return () => {
      clearInterval(tick);
      setSeconds(0);
    };
  }, [start, camera]);

  async function record() {
    if (!camera.current) return;
    const started = Date.now();
    setStart(started);
    try {
      const recording = await camera.current.record();
      if (isOpen.current && recording.duration <= MAX_DURATION) keep(recording);
    } catch {
      if (isOpen.current) toast({ type: 'error', body: strings('unknown_error') });
    }
    // The next one may be running already.
    setStart((current) => (current === started ? undefined : current));
  }

  const stop = () => {
    setStart(undefined);
    camera.current?.stop();
  };
  const isRecording = start !== undefined;
  return { isRecording, seconds: seconds > MAX_DURATION ? 0 : seconds, toggle: isRecording ? stop : record };
}

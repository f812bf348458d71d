/*
 * Recording state is kept in `start`, the time at which the current recording began. Setting it
 * starts the interval and turns `toggle` into `stop`; clearing it ends the interval and resets the
 * count. `record` stays suspended until the camera returns the recording, then hands it on if it
 * is short enough and the screen is still open.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { MAX_DURATION } from '@/app/state';
import { strings } from '@/app/texts';
import type { CameraRecorderHandle, VideoRecording } from '@/platform/camera';
import { toast } from '@/ui-kit';

/**
 * Starts and stops a video recording and counts its seconds. Stops and discards a recording that is too long.
 */
export function useVideoRecording(
  camera: RefObject<CameraRecorderHandle | null>,
  onRecorded: (recording: VideoRecording) => void,
) {
  const [start, setStart] = useState<number>();
  const [seconds, setSeconds] = useState(0);
  const isOpen = useRef(true);

  useEffect(() => {
    // Set again on mount, because React's Strict Mode runs the cleanup once and then the effect
    // again in development. Without this, the ref would stay false.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  useEffect(() => {
    if (!start) return undefined;
    let elapsedSeconds = 0;
    const timer = setInterval(() => {
      if (elapsedSeconds > MAX_DURATION) {
        // Ends the interval at once, without waiting for the effect's cleanup, so the toast can't
        // be shown twice.
        clearInterval(timer);
        setStart(undefined);
        camera.current?.stop();
        toast({ body: strings('alert_max_duration', { number: MAX_DURATION }) });
        return;
      }
      elapsedSeconds = Math.round((Date.now() - start) / 1000);
      setSeconds(elapsedSeconds);
    }, 1000);
    return () => {
      clearInterval(timer);
      setSeconds(0);
    };
  }, [start, camera]);

  async function record() {
    if (!camera.current) return;
    const startTime = Date.now();
    setStart(startTime);
    try {
      const recording = await camera.current.record();
      if (isOpen.current && recording.duration <= MAX_DURATION) onRecorded(recording);
    } catch {
      if (isOpen.current) toast({ type: 'error', body: strings('unknown_error') });
    }
    // Don't clear the start time if the next recording has already started.
    setStart((current) => (current === startTime ? undefined : current));
  }

  const stop = () => {
    setStart(undefined);
    camera.current?.stop();
  };
  const isRecording = start !== undefined;
  // With a limit of 60, the count is 61 for one tick before the automatic stop, and 0 is returned
  // for it.
  return { isRecording, seconds: seconds > MAX_DURATION ? 0 : seconds, toggle: isRecording ? stop : record };
}

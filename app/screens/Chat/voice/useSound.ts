import { useEffect, useRef, useState } from 'react';
import { appConfig } from '@/app/core/config';
import { useIsCovered } from '@/app/core/navigation';
import { convertSecondsToMMSS } from '@/app/texts';
import { createSoundPlayer, type SoundPlayer } from '@/platform/sound';
import { useSoundLength } from './useSoundLength';

const PROGRESS_INTERVAL = 500;
const RETRY_DELAY = 500;
const MAX_RETRIES = 2;

// One note is heard at a time, and only the last one keeps its player: Android limits their number.
let stopLastPlayed: (() => void) | undefined;

/** Plays a voice note from the file store. */
export function useSound(fileName: string) {
  const uri = `${appConfig.s3Chat}/${fileName}`;
  const { data: duration = 0, refetch: readDuration } = useSoundLength(uri);
  const player = useRef<SoundPlayer>(undefined);
  // In seconds. A new player continues where the released one was.
  const position = useRef(0);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [currentTime, setCurrentTime] = useState(0);
  const [playState, setPlayState] = useState<'paused' | 'playing'>('paused');

  useEffect(() => {
    if (playState !== 'playing') return;
    const timer = setInterval(
      () => setCurrentTime(player.current?.getCurrentTime() ?? position.current),
      PROGRESS_INTERVAL,
    );
    return () => clearInterval(timer);
  }, [playState]);

  function showPaused() {
    setPlayState('paused');
    setCurrentTime(0);
  }

  function pause() {
    clearTimeout(retry.current);
    player.current?.pause();
    showPaused();
  }

  function releasePlayer() {
    if (!player.current) return;
    position.current = player.current.getCurrentTime();
    player.current.release();
    player.current = undefined;
  }

  function stop() {
    pause();
    releasePlayer();
  }

  function start(retries: number) {
    player.current ??= createSoundPlayer(uri, position.current);
    player.current.play((succeeded) => {
      if (succeeded) return showPaused();
      // A new player loads the file again.
      releasePlayer();
      if (retries === 0) return showPaused();
      retry.current = setTimeout(() => start(retries - 1), RETRY_DELAY);
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only on unmount
  useEffect(() => stop, []);

  const isCovered = useIsCovered();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the page over the note stops it
  useEffect(() => {
    if (isCovered && playState === 'playing') pause();
  }, [isCovered]);

  return {
    duration,
    currentTime,
    playState,
    play() {
      if (!player.current) {
        stopLastPlayed?.();
        stopLastPlayed = stop;
      }
      if (!duration) readDuration();
      setPlayState('playing');
      start(MAX_RETRIES);
    },
    pause,
    setTime(time: number) {
      position.current = time;
      player.current?.seek(time);
      setCurrentTime(time);
    },
    formattedCurrentTime: convertSecondsToMMSS(playState === 'playing' && duration ? currentTime : duration),
  };
}

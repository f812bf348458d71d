import { useEffect, useRef, useState } from 'react';
import { appConfig } from '@/app/core/config';
import { useIsScreenCovered } from '@/app/core/navigation';
import { convertSecondsToMMSS } from '@/app/texts';
import { createSoundPlayer, type SoundPlayer } from '@/platform/sound';
import { useSoundDuration } from './useSoundDuration';

const PROGRESS_INTERVAL = 500;
const RETRY_DELAY = 500;
const MAX_RETRIES = 2;

// Stops the voice note that was played last, and releases its player. Call this before another voice note
// plays, because Android limits the number of players.
let stopLastPlayed: (() => void) | undefined;

export function useSound(fileName: string) {
  const uri = `${appConfig.s3Chat}/${fileName}`;
  const { data: duration = 0, refetch: readDuration } = useSoundDuration(uri);
  const player = useRef<SoundPlayer>(undefined);
  // The position in seconds. A new player continues where the released player stopped.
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
      // Release the failed player, so that the next attempt creates a new one and loads the file again.
      releasePlayer();
      if (retries === 0) return showPaused();
      retry.current = setTimeout(() => start(retries - 1), RETRY_DELAY);
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only on unmount
  useEffect(() => stop, []);

  const isCovered = useIsScreenCovered();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when another screen covers the voice note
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

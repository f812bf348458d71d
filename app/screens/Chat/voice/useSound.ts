import { useEffect, useRef, useState } from 'react';
import { appConfig } from '@/app/core/config';
import { useIsCovered } from '@/app/core/navigation';
import { convertSecondsToMMSS } from '@/app/texts';
import { createSoundPlayer, type SoundPlayer } from '@/platform/sound';

const READING = 500;
const BEFORE_LOADING = 1000;
const BEFORE_PLAYING = 500;
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

// One note is heard at a time.
let pausePlaying: (() => void) | undefined;

/** Plays a voice note of the store's. What fails is tried once more. */
export function useSound(fileName: string) {
  const player = useRef<SoundPlayer>(undefined);
  const isWanted = useRef(false);
  const [duration, setDuration] = useState(0);
  const [currentTime, setCurrentTime] = useState(0);
  const [playState, setPlayState] = useState<'paused' | 'playing'>('paused');

  useEffect(() => {
    const opened = createSoundPlayer(`${appConfig.s3Chat}/${fileName}`);
    player.current = opened;
    loadOf(opened).then((length) => player.current === opened && setDuration(length));
    return () => {
      player.current = undefined;
      opened.release();
    };
  }, [fileName]);

  useEffect(() => {
    if (playState !== 'playing') return;
    const timer = setInterval(() => setCurrentTime(player.current?.getCurrentTime() ?? 0), READING);
    return () => clearInterval(timer);
  }, [playState]);

  function stop() {
    setPlayState('paused');
    setCurrentTime(0);
  }

  function start(isLastTry: boolean) {
    const used = player.current;
    used?.play(async (hasSucceeded) => {
      if (hasSucceeded || isLastTry) return stop();
      await loadOf(used);
      await wait(BEFORE_PLAYING);
      if (player.current === used && isWanted.current) start(true);
    });
  }

  function pause() {
    pausePlaying = undefined;
    isWanted.current = false;
    player.current?.pause();
    stop();
  }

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
      pausePlaying?.();
      pausePlaying = pause;
      isWanted.current = true;
      setPlayState('playing');
      start(false);
    },
    pause,
    setTime(time: number) {
      player.current?.seek(time);
      setCurrentTime(time);
    },
    formattedCurrentTime: convertSecondsToMMSS(playState === 'playing' && duration ? currentTime : duration),
  };
}

/** 0 for what cannot be loaded. */
async function loadOf(player: SoundPlayer) {
  try {
    return await player.load();
  } catch {
    await wait(BEFORE_LOADING);
    return player.load().catch(() => 0);
  }
}

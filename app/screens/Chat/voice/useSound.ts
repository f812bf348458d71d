import { useEffect, useRef, useState } from 'react';
import { appConfig } from '@/app/core/config';
import { convertSecondsToMMSS } from '@/app/texts';
import { createSoundPlayer, type SoundPlayer } from '@/platform/sound';

const READING = 500;
const BEFORE_LOADING = 1000;
const BEFORE_PLAYING = 500;
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Plays a voice note of the store's. What fails is tried once more. */
export function useSound(fileName: string) {
  const player = useRef<SoundPlayer>(undefined);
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
      if (player.current === used) start(true);
    });
  }

  return {
    duration,
    currentTime,
    playState,
    play() {
      setPlayState('playing');
      start(false);
    },
    pause() {
      player.current?.pause();
      stop();
    },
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

import {
  AudioModule,
  type AudioPlayer,
  createAudioPlayer,
  RecordingPresets,
  setAudioModeAsync,
} from 'expo-audio';
import { File } from 'expo-file-system';
import { AppState } from 'react-native';
import type { Recorder, SoundPlayer } from './types';

export type { Recorder, SoundPlayer } from './types';

const options = { ...RecordingPresets.HIGH_QUALITY, extension: '.mp4' };

let current: { recorder: InstanceType<typeof AudioModule.AudioRecorder>; name: string } | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

/** The one recorder of the app. */
export const recorder: Recorder = {
  async start(name, onProgress) {
    await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
    const started = new AudioModule.AudioRecorder(options);
    await started.prepareToRecordAsync(options);
    started.record();
    current = { recorder: started, name };
    timer = setInterval(() => onProgress(started.getStatus().durationMillis), 100);
  },
  async stop() {
    clearInterval(timer);
    if (!current) throw new Error('Nothing is being recorded');
    const { recorder: stopped, name } = current;
    current = undefined;
    // After a double tap there is no sound yet: the file that `stopped.uri` names is broken then, and the
    // answer, which the type hides, lacks it.
    const { url } = (await stopped.stop()) as unknown as { url?: string };
    if (!url) throw new Error('Nothing was recorded');
    const file = new File(url);
    file.rename(`${name}.mp4`);
    return file.uri;
  },
};

function release(player: AudioPlayer) {
  // `remove` doesn't stop playback. It only takes the player out of the package's list.
  player.pause();
  player.remove();
  player.release();
}

/** Returns seconds. Holds a native player until the length is known, reading it fails, or a signal aborts it. */
export async function readSoundLength(uri: string, ...signals: AbortSignal[]): Promise<number> {
  const player = createAudioPlayer(uri);
  let check: ReturnType<typeof setInterval> | undefined;
  try {
    return await new Promise((resolve, reject) => {
      const fail = () => reject(new Error('The sound cannot be loaded'));
      for (const signal of signals) signal.addEventListener('abort', fail);
      player.addListener('playbackStatusUpdate', ({ error }) => error && fail());
      check = setInterval(() => {
        if (player.isLoaded && player.duration > 0) resolve(player.duration);
      }, 100);
    });
  } finally {
    clearInterval(check);
    release(player);
  }
}

/** Playback begins at `startTime`, in seconds. */
export function createSoundPlayer(uri: string, startTime: number): SoundPlayer {
  const player = createAudioPlayer(uri);
  if (startTime) player.seekTo(startTime);
  let onEnd: ((succeeded: boolean) => void) | undefined;
  let hasFailed = false;
  let isWaiting = false;

  function end(succeeded: boolean) {
    const listener = onEnd;
    onEnd = undefined;
    listener?.(succeeded);
  }

  player.addListener('playbackStatusUpdate', ({ isLoaded, didJustFinish, error }) => {
    if (error) {
      hasFailed = true;
      end(false);
    } else if (didJustFinish) {
      isWaiting = false;
      player.pause();
      player.seekTo(0).finally(() => end(true));
    } else if (isLoaded && isWaiting) {
      isWaiting = false;
      // Nothing starts to sound while the user is in another app.
      if (AppState.currentState === 'active') player.play();
      else end(true);
    }
  });

  return {
    play(listener) {
      onEnd = listener;
      // The native `play` silences other apps at once, even if this sound never loads.
      isWaiting = !player.isLoaded;
      if (hasFailed) end(false);
      else if (!isWaiting) player.play();
    },
    pause() {
      onEnd = undefined;
      isWaiting = false;
      player.pause();
    },
    seek: (time) => {
      player.seekTo(time);
    },
    getCurrentTime: () => player.currentTime,
    release() {
      onEnd = undefined;
      release(player);
    },
  };
}

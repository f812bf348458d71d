import { AudioModule, type AudioPlayer, createAudioPlayer, RecordingPresets } from 'expo-audio';
import { File } from 'expo-file-system';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { AppState } from 'react-native';
import type { Recorder, SoundPlayer } from './types';

export type { SoundPlayer } from './types';

const options = { ...RecordingPresets.HIGH_QUALITY, extension: '.mp4' };

/** Keeps the screen on. As soon as it turns off, `expo-audio` pauses recordings and playback. */
function keepScreenOn(isOn: boolean, reason: 'recording' | 'playback') {
  (isOn ? activateKeepAwakeAsync : deactivateKeepAwake)(reason).catch(() => undefined);
}

let currentRecording: { recorder: InstanceType<typeof AudioModule.AudioRecorder>; name: string } | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

/** Records voice messages, one at a time. */
export const recorder: Recorder = {
  async start(name, onProgress) {
    const nativeRecorder = new AudioModule.AudioRecorder(options);
    await nativeRecorder.prepareToRecordAsync(options);
    nativeRecorder.record();
    keepScreenOn(true, 'recording');
    currentRecording = { recorder: nativeRecorder, name };
    timer = setInterval(() => onProgress(nativeRecorder.getStatus().durationMillis), 100);
  },
  async stop() {
    clearInterval(timer);
    if (!currentRecording) throw new Error('Nothing is being recorded');
    const { recorder: nativeRecorder, name } = currentRecording;
    currentRecording = undefined;
    keepScreenOn(false, 'recording');
    // Use the `url` that `stop` returns, which is missing in the package's types. After a double tap, nothing
    // has been recorded, so there is no `url`. The recorder's own `uri` would then name a broken file.
    const { url } = (await nativeRecorder.stop()) as unknown as { url?: string };
    if (!url) throw new Error('Nothing was recorded');
    const file = new File(url);
    file.rename(`${name}.mp4`);
    return file.uri;
  },
};

function release(player: AudioPlayer) {
  // Pause first, because `remove` doesn't stop playback. It only removes the player from the package's list.
  player.pause();
  player.remove();
  player.release();
}

/**
 * Returns the length of a sound in seconds. Rejects if loading fails or one of the signals aborts. Abort when
 * the length is no longer needed: each call uses a native player, and Android limits the number of players.
 */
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

/** Creates a player for the sound. Playback starts at `startTime`, in seconds. */
export function createSoundPlayer(uri: string, startTime: number): SoundPlayer {
  const player = createAudioPlayer(uri);
  if (startTime) player.seekTo(startTime);
  let onEnd: ((succeeded: boolean) => void) | undefined;
  let hasFailed = false;
  let isWaiting = false;

  // A sound has a listener only while it plays.
  function setListener(listener: typeof onEnd) {
    onEnd = listener;
    keepScreenOn(Boolean(listener), 'playback');
  }

  function end(succeeded: boolean) {
    const listener = onEnd;
    setListener(undefined);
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
      // Start playback only if the user is still in the app.
      if (AppState.currentState === 'active') player.play();
      else end(true);
    }
  });

  return {
    play(listener) {
      setListener(listener);
      // Call the native `play` only after the sound has loaded. `play` silences other apps immediately, even
      // if the sound then fails to load.
      isWaiting = !player.isLoaded;
      if (hasFailed) end(false);
      else if (!isWaiting) player.play();
    },
    pause() {
      setListener(undefined);
      isWaiting = false;
      player.pause();
    },
    seek: (time) => {
      player.seekTo(time);
    },
    getCurrentTime: () => player.currentTime,
    release() {
      setListener(undefined);
      release(player);
    },
  };
}

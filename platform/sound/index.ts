import { AudioModule, createAudioPlayer, RecordingPresets, setAudioModeAsync } from 'expo-audio';
import { File } from 'expo-file-system';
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

const LOAD_TIMEOUT = 15000;

export function createSoundPlayer(uri: string): SoundPlayer {
  const player = createAudioPlayer(uri);
  let onEnd: ((succeeded: boolean) => void) | undefined;

  function end(succeeded: boolean) {
    const listener = onEnd;
    onEnd = undefined;
    listener?.(succeeded);
  }

  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (!didJustFinish) return;
    player.pause();
    player.seekTo(0).finally(() => end(true));
  });

  return {
    load: () =>
      new Promise((resolve, reject) => {
        const started = Date.now();
        const check = setInterval(() => {
          if (player.isLoaded && player.duration > 0) {
            clearInterval(check);
            resolve(player.duration);
          } else if (Date.now() - started > LOAD_TIMEOUT) {
            clearInterval(check);
            player.replace(uri);
            reject(new Error('The sound cannot be loaded'));
          }
        }, 100);
      }),
    play(listener) {
      onEnd = listener;
      if (player.isLoaded) player.play();
      else end(false);
    },
    pause() {
      onEnd = undefined;
      player.pause();
    },
    seek: (time) => {
      player.seekTo(time);
    },
    getCurrentTime: () => player.currentTime,
    release() {
      onEnd = undefined;
      // Android forgets a removed player while it plays on.
      player.pause();
      player.remove();
    },
  };
}

import { addressOf } from '@/platform/files/fileAddress';
import { lengthOf } from '@/platform/files/media';
import type { Recorder, SoundPlayer } from './types';

export type { Recorder, SoundPlayer } from './types';

let current: { recorder: MediaRecorder; name: string } | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

export const recorder: Recorder = {
  async start(name, onProgress) {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    const mimeType = MediaRecorder.isTypeSupported('audio/mp4') ? 'audio/mp4' : 'audio/webm';
    current = { recorder: new MediaRecorder(stream, { mimeType }), name };
    current.recorder.start();
    const started = Date.now();
    timer = setInterval(() => onProgress(Date.now() - started), 100);
  },
  async stop() {
    clearInterval(timer);
    if (!current) throw new Error('Nothing is being recorded');
    const { recorder: stopped, name } = current;
    current = undefined;
    const data = new Promise<Blob>((resolve) => {
      stopped.ondataavailable = (event) => resolve(event.data);
    });
    stopped.stop();
    for (const track of stopped.stream.getTracks()) track.stop();
    // Whatever the browser has recorded: the store takes a file under the type of its name alone,
    // and players look at what is inside.
    return addressOf(new Blob([await data], { type: 'video/mp4' }), `${name}.mp4`);
  },
};

function release(audio: HTMLAudioElement) {
  audio.onended = null;
  audio.pause();
  audio.removeAttribute('src');
  // Ends the download.
  audio.load();
}

/** Returns seconds. Stops when a signal aborts. */
export async function readSoundLength(uri: string, ...signals: AbortSignal[]): Promise<number> {
  const audio = new Audio();
  audio.preload = 'metadata';
  audio.src = uri;
  try {
    return await new Promise((resolve, reject) => {
      const fail = () => reject(new Error('The sound cannot be loaded'));
      for (const signal of signals) signal.addEventListener('abort', fail);
      audio.onerror = fail;
      audio.onloadedmetadata = () => lengthOf(audio).then(resolve, reject);
    });
  } finally {
    release(audio);
  }
}

/** Playback begins at `startTime`, in seconds. */
export function createSoundPlayer(uri: string, startTime: number): SoundPlayer {
  const audio = new Audio(uri);
  audio.currentTime = startTime;
  return {
    play(onEnd) {
      audio.onended = () => {
        audio.currentTime = 0;
        onEnd(true);
      };
      audio.play().catch((error: Error) => {
        // `pause` before the playback has started is not a failure.
        if (error.name !== 'AbortError') onEnd(false);
      });
    },
    pause: () => audio.pause(),
    seek: (time) => {
      audio.currentTime = time;
    },
    getCurrentTime: () => audio.currentTime,
    release: () => release(audio),
  };
}

import { createFileUrl } from '@/platform/files/blobUrl';
import { readMediaDuration } from '@/platform/files/media';
import type { Recorder, SoundPlayer } from './types';

export type { SoundPlayer } from './types';

let currentRecording: { recorder: MediaRecorder; name: string } | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

export const recorder: Recorder = {
  async start(name, onProgress) {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    const mimeType = MediaRecorder.isTypeSupported('audio/mp4') ? 'audio/mp4' : 'audio/webm';
    currentRecording = { recorder: new MediaRecorder(stream, { mimeType }), name };
    currentRecording.recorder.start();
    const startTime = Date.now();
    timer = setInterval(() => onProgress(Date.now() - startTime), 100);
  },
  async stop() {
    clearInterval(timer);
    if (!currentRecording) throw new Error('Nothing is being recorded');
    const { recorder: mediaRecorder, name } = currentRecording;
    currentRecording = undefined;
    const data = new Promise<Blob>((resolve) => {
      mediaRecorder.ondataavailable = (event) => resolve(event.data);
    });
    mediaRecorder.stop();
    for (const track of mediaRecorder.stream.getTracks()) track.stop();
    // Label the recording as MP4 even if it is WebM: the file storage requires the type that matches the file
    // name, and players detect the real format.
    return createFileUrl(new Blob([await data], { type: 'video/mp4' }), `${name}.mp4`);
  },
};

function release(audio: HTMLAudioElement) {
  audio.onended = null;
  audio.pause();
  audio.removeAttribute('src');
  // Without a `src`, `load` loads nothing, but cancels the current download.
  audio.load();
}

/** Returns the length of a sound in seconds. Rejects if a signal aborts or the sound can't be loaded. */
export async function readSoundLength(uri: string, ...signals: AbortSignal[]): Promise<number> {
  const audio = new Audio();
  audio.preload = 'metadata';
  audio.src = uri;
  try {
    return await new Promise((resolve, reject) => {
      const fail = () => reject(new Error('The sound cannot be loaded'));
      for (const signal of signals) signal.addEventListener('abort', fail);
      audio.onerror = fail;
      audio.onloadedmetadata = () => readMediaDuration(audio).then(resolve, reject);
    });
  } finally {
    release(audio);
  }
}

/** Creates a player for the sound. Playback starts at `startTime`, in seconds. */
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
        // An "AbortError" only means that `pause` was called before playback started.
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

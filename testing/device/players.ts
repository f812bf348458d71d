import { File, Paths } from 'expo-file-system';

const { modules, SharedObject } = globalThis.expo;

class AudioRecorder extends SharedObject {
  uri = '';
  isRecording = false;
  durationMillis = 0;
  hasSound = true;

  async prepareToRecordAsync({ extension }: { extension: string }) {
    this.uri = new File(Paths.cache, `recording-${recorders.length}${extension}`).uri;
  }
  record() {
    this.isRecording = true;
    recorders.push(this);
  }
  getStatus() {
    return { durationMillis: this.durationMillis };
  }
  async stop() {
    this.isRecording = false;
    new File(this.uri).write('sound');
    return this.hasSound ? { url: this.uri } : {};
  }
}

/** All that have recorded something, the latest at the end. */
export const recorders: AudioRecorder[] = [];

class Player extends SharedObject {
  isLoaded = true;
  isPlaying = false;
  duration = 1;
  currentTime = 0;

  play() {
    this.isPlaying = true;
  }
  pause() {
    this.isPlaying = false;
  }
  // Android forgets it, and it plays on.
  remove() {}
  async seekTo() {}
}

export const sounds: AudioPlayer[] = [];

// Each package puts its own in the place of these.
class AudioPlayer extends Player {
  isReleased = false;
  /** How many other players were not released when this one was created. */
  othersHeld = sounds.filter(({ isReleased }) => !isReleased).length;

  constructor() {
    super();
    sounds.push(this);
  }
  release() {
    this.isReleased = true;
  }
  replace() {}
  setPlaybackRate() {}
}
class VideoPlayer extends Player {
  replace() {}
  async replaceAsync() {}
}

Object.assign(modules, {
  ExpoAudio: { AudioPlayer, AudioRecorder, setAudioModeAsync: async () => {} },
  ExpoVideo: { VideoPlayer },
});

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

/** All recorders that have started recording, with the latest at the end. */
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
  // Does nothing, as on Android: there, `remove` doesn't stop playback.
  remove() {}
  async seekTo() {}
}

export const soundPlayers: AudioPlayer[] = [];

// Audio and video players need separate classes: `expo-audio` overwrites the methods `replace` and
// `setPlaybackRate` of the audio player's class, and must not change video players.
class AudioPlayer extends Player {
  isReleased = false;
  /**
   * Number of other players that were not yet released when this player was created. Tests use the number to
   * check that only a few players exist at the same time.
   */
  unreleasedPlayerCount = soundPlayers.filter(({ isReleased }) => !isReleased).length;

  constructor() {
    super();
    soundPlayers.push(this);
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
  ExpoAudio: { AudioPlayer, AudioRecorder },
  ExpoVideo: { VideoPlayer },
});

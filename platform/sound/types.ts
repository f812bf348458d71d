export interface Recorder {
  /** `name` is the file name without extension. `onProgress` gets the length of the recording so far. */
  start(name: string, onProgress: (milliseconds: number) => void): Promise<void>;
  /** Returns the path of the recording. Rejects if nothing was recorded. */
  stop(): Promise<string>;
}

/** All times are in seconds. Call `release` when done, because Android limits the number of players. */
export interface SoundPlayer {
  /** Plays the sound once it has loaded. Calls `onEnd` with true at the end, or with false after an error. */
  play(onEnd: (succeeded: boolean) => void): void;
  pause(): void;
  seek(time: number): void;
  getCurrentTime(): number;
  release(): void;
}

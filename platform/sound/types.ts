export interface Recorder {
  /** `name` without an ending. The listener hears the recorded milliseconds. */
  start(name: string, onProgress: (milliseconds: number) => void): Promise<void>;
  /** The recorded file; fails when nothing was being recorded. */
  stop(): Promise<string>;
}

/**
 * Times are in seconds. On Android, each `SoundPlayer` holds a native player until `release()`, and Android
 * limits their number.
 */
export interface SoundPlayer {
  /** Starts as soon as the sound has loaded. `onEnd` gets true at the end of the sound, false after a failure. */
  play(onEnd: (succeeded: boolean) => void): void;
  pause(): void;
  seek(time: number): void;
  getCurrentTime(): number;
  release(): void;
}

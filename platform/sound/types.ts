export interface Recorder {
  /** `name` without an ending. The listener hears the recorded milliseconds. */
  start(name: string, onProgress: (milliseconds: number) => void): Promise<void>;
  /** The recorded file; fails when nothing was being recorded. */
  stop(): Promise<string>;
}

/** Times in seconds. */
export interface SoundPlayer {
  /** The sound's length; fails when it cannot be loaded. */
  load(): Promise<number>;
  /** Tells once how the playing ended: true at the end of the sound, false after a failure. */
  play(onEnd: (succeeded: boolean) => void): void;
  pause(): void;
  seek(time: number): void;
  getCurrentTime(): number;
  release(): void;
}

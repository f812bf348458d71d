// Its native classes exist on a device only.
class AudioRecorder {
  uri = 'file:///recording.mp4';
  prepareToRecordAsync = async () => undefined;
  record = jest.fn();
  stop = async () => undefined;
  getStatus = () => ({ durationMillis: 1000 });
}

export const AudioModule = { AudioRecorder };
export const RecordingPresets = { HIGH_QUALITY: {} };
export const setAudioModeAsync = async () => undefined;
export const createAudioPlayer = () => ({
  isLoaded: true,
  duration: 1,
  currentTime: 0,
  addListener: jest.fn(() => ({ remove() {} })),
  play: jest.fn(),
  pause: jest.fn(),
  replace: jest.fn(),
  remove: jest.fn(),
  seekTo: async () => undefined,
});

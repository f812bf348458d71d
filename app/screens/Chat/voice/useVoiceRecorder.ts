import { noop } from '@/app/core/helpers';
import { requestAudioPermissions } from '@/app/core/permissions';
import { appStore } from '@/app/core/store';
import { setIsRecording, setRecodingDuration } from '@/app/state';
import { recorder } from '@/platform/sound';

// Resolves when the current recording has started. The app has
// only one recorder, which can't be stopped before it has started.
let currentRecording: Promise<void> | undefined;

async function startRecording() {
  const { dispatch, getState } = appStore;
  const { chat, auth } = getState();
  if (chat.isRecording || !(await requestAudioPermissions())) return;
  // While the permission dialog was open, the user may have
  // opened another conversation or started a recording.
  if (getState().chat.user !== chat.user || getState().chat.isRecording) return;
  dispatch(setIsRecording(true));
  const recording = recorder.start(`${auth.user?.phone}_${Date.now()}`, (milliseconds) => {
    if (currentRecording === recording) dispatch(setRecodingDuration(Math.floor(milliseconds) / 1000));
  });
  currentRecording = recording;
  await recording.catch(() => stopRecording(true));
}

/** Stops the recording and returns the recorded file, or undefined if there is none. */
async function stopRecording(force = false) {
  const { dispatch, getState } = appStore;
  if (!force && !getState().chat.isRecording) return undefined;
  dispatch(setRecodingDuration(0));
  dispatch(setIsRecording(false));
  return endRecording();
}

async function endRecording() {
  const recording = currentRecording;
  currentRecording = undefined;
  if (!recording) return undefined;
  return recording.then(recorder.stop).catch(() => undefined);
}

/** Stops the recording without sending it, because its conversation was closed. */
export const discardRecording = () => endRecording().catch(noop);

export const useVoiceRecorder = () => ({ startRecording, stopRecording });

import { noop } from '@/app/core/helpers';
import { requestAudioPermissions } from '@/app/core/permissions';
import { appStore } from '@/app/core/store';
import { setIsRecording, setRecodingDuration } from '@/app/state';
import { recorder } from '@/platform/sound';

// The one recorder serves the whole app. It can be stopped only once it has started.
let started: Promise<void> | undefined;

async function startRecording() {
  const { dispatch, getState } = appStore;
  const { chat, auth } = getState();
  if (chat.isRecording || !(await requestAudioPermissions())) return;
  // The question for the microphone takes its time.
  if (getState().chat.user !== chat.user || getState().chat.isRecording) return;
  dispatch(setIsRecording(true));
  const recording = recorder.start(`${auth.user?.phone}_${Date.now()}`, (milliseconds) => {
    if (started === recording) dispatch(setRecodingDuration(Math.floor(milliseconds) / 1000));
  });
  started = recording;
  await recording.catch(() => stopRecording(true));
}

/** Gives the recorded file, or nothing. */
async function stopRecording(force = false) {
  const { dispatch, getState } = appStore;
  if (!force && !getState().chat.isRecording) return undefined;
  dispatch(setRecodingDuration(0));
  dispatch(setIsRecording(false));
  return endRecording();
}

async function endRecording() {
  const recording = started;
  started = undefined;
  if (!recording) return undefined;
  return recording.then(recorder.stop).catch(() => undefined);
}

/** For a recording whose conversation is gone. */
export const dropRecording = () => endRecording().catch(noop);

export const useVoiceRecorder = () => ({ startRecording, stopRecording });

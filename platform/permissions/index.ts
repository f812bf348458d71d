import { requestPermissionsAsync } from 'expo-media-library';
import {
  AppState,
  Linking,
  type PermissionStatus as NativeStatus,
  // biome-ignore lint/correctness/useReactNativePlatformComponents: this file is the Android side.
  PermissionsAndroid,
  Platform,
} from 'react-native';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

type NativePermission = Parameters<typeof PermissionsAndroid.check>[0];

const level = Number(Platform.Version);
const storageIsOpen = level >= 33;

// What this Android version does not ask for is granted by itself.
function isFree(permission: Permission) {
  const name = permission.replace('android.permission.', '');
  if (name === 'POST_NOTIFICATIONS') return level < 33;
  if (name === 'READ_EXTERNAL_STORAGE') return storageIsOpen;
  return name === 'WRITE_EXTERNAL_STORAGE' && level >= 30;
}

const statuses: Record<NativeStatus, PermissionStatus> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;

// From Android 12 on the user may allow the rough position alone, and that is a position too.
const sufficesFor = (permission: Permission) =>
  permission === ACCESS_FINE_LOCATION ? [permission, ACCESS_COARSE_LOCATION] : [permission];

async function isGranted(permission: Permission) {
  if (isFree(permission)) return true;
  const checked = sufficesFor(permission).map((one) => PermissionsAndroid.check(one as NativePermission));
  return (await Promise.all(checked)).includes(true);
}

// The answer comes just before the app is active again.
const LONGEST_WAY_BACK = 1000;

/** Ends when a question has been on the screen, but its answer was lost with the activity. */
function lostQuestion() {
  let end = () => {};
  const isLost = new Promise<undefined>((resolve) => {
    // The app may still be coming back from the question before.
    let wasShown = false;
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') wasShown = true;
      else if (wasShown) setTimeout(resolve, LONGEST_WAY_BACK);
    });
    end = () => listener.remove();
  });
  return { isLost, end };
}

let turn: Promise<unknown> = Promise.resolve();
const questions = new Map<string, Promise<unknown>>();

// Android shows one question at a time, and answers another one meanwhile with nothing: that would
// read as a refusal for good. So would a second refusal, of what a double tap has asked for twice.
function inTurn<Answer>(question: string, ask: () => Promise<Answer>): Promise<Answer | undefined> {
  const same = questions.get(question);
  if (same) return same as Promise<Answer>;
  const answer = turn.then(() => {
    const { isLost, end } = lostQuestion();
    return Promise.race([ask(), isLost]).finally(() => {
      questions.delete(question);
      end();
    });
  });
  questions.set(question, answer);
  turn = answer.catch(() => undefined);
  return answer;
}

async function requestMultiple(list: Permission[]) {
  // Android 12 ignores a wish for the exact position that does not name the rough one too.
  const asked = list.filter((permission) => !isFree(permission)).flatMap(sufficesFor);
  const answers: Partial<Record<string, NativeStatus>> = asked.length
    ? ((await inTurn(asked.join(), () => PermissionsAndroid.requestMultiple(asked as NativePermission[]))) ??
      {})
    : {};
  // What the user has allowed holds, also where the answer was lost.
  const statusOf = async (permission: Permission): Promise<PermissionStatus> =>
    (await isGranted(permission)) ? 'granted' : statuses[answers[permission] ?? 'denied'];
  return Promise.all(list.map(statusOf));
}

export const permissions: Permissions = {
  check: async (permission) => ((await isGranted(permission)) ? 'granted' : 'denied'),
  request: async (permission) => (await requestMultiple([permission]))[0] ?? 'denied',
  requestMultiple,
  async requestPhotoLibrary() {
    const answer = await inTurn('photos', () => requestPermissionsAsync(false, ['photo', 'video']));
    if (answer?.status !== 'granted') return answer?.canAskAgain === false ? 'blocked' : 'denied';
    return answer.accessPrivileges === 'limited' ? 'limited' : 'granted';
  },
  openSettings: () => {
    Linking.openSettings();
  },
  storageIsOpen,
};

import { NativeModules } from 'react-native';

type Answer = 'granted' | 'denied' | 'never_ask_again';

const PREFIX = 'android.permission.';
// What is not yet decided, with what the user will say; all else was allowed at an earlier start.
const open = new Map<string, boolean>();
const refusals = new Map<string, number>();
let isAsking = false;

/** Permissions by their short names that the user gives, or refuses, when Android asks for them. */
export function decideWhenAsked(answers: Record<string, boolean>) {
  for (const [name, isAllowed] of Object.entries(answers)) open.set(PREFIX + name, isAllowed);
}

export const isGranted = (name: string) => !open.has(PREFIX + name);

const answerOf = (permission: string): Answer => {
  if (!open.has(permission)) return 'granted';
  // The first refusal alone leaves a question open.
  return refusals.get(permission) === 1 ? 'denied' : 'never_ask_again';
};

/** Android shows one question at a time: a second one meanwhile comes back with nothing decided. */
async function ask(permissions: string[]) {
  const asked = permissions.filter((permission) => open.has(permission));
  if (asked.length && !isAsking) {
    isAsking = true;
    await new Promise((resolve) => setTimeout(resolve));
    isAsking = false;
    for (const permission of asked) {
      if (open.get(permission)) open.delete(permission);
      else refusals.set(permission, (refusals.get(permission) ?? 0) + 1);
    }
  }
  return Object.fromEntries(permissions.map((permission) => [permission, answerOf(permission)]));
}

/** What Expo's packages answer of the permissions that they ask for themselves. */
export async function askForAll(...names: string[]) {
  const answers = Object.values(await ask(names.map((name) => PREFIX + name)));
  return {
    status: answers.every((answer) => answer === 'granted') ? 'granted' : 'denied',
    canAskAgain: !answers.includes('never_ask_again'),
  };
}

Object.assign(NativeModules, {
  PermissionsAndroid: {
    checkPermission: async (permission: string) => !open.has(permission),
    requestPermission: async (permission: string) => (await ask([permission]))[permission],
    requestMultiplePermissions: ask,
    shouldShowRequestPermissionRationale: async (permission: string) => refusals.get(permission) === 1,
  },
});

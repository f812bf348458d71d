import { NativeModules } from 'react-native';

type PermissionResult = 'granted' | 'denied' | 'never_ask_again';

const PREFIX = 'android.permission.';
// Permissions that aren't granted yet. The value is true if the simulated user will grant the permission when
// asked. All permissions that are missing here are granted.
const undecided = new Map<string, boolean>();
const denialCounts = new Map<string, number>();
let isDialogOpen = false;

/** Sets which permissions the user grants or denies when asked, such as `{ CAMERA: true }`. */
export function answerPermissionRequests(answers: Record<string, boolean>) {
  for (const [name, isAllowed] of Object.entries(answers)) undecided.set(PREFIX + name, isAllowed);
}

export const isPermissionGranted = (name: string) => !undecided.has(PREFIX + name);

const getResult = (permission: string): PermissionResult => {
  if (!undecided.has(permission)) return 'granted';
  // Android asks again after the first denial, but not after the second.
  return denialCounts.get(permission) === 1 ? 'denied' : 'never_ask_again';
};

/** Simulates Android's permission dialog. While it is open, other requests return without a decision. */
async function requestPermissions(permissions: string[]) {
  const undecidedPermissions = permissions.filter((permission) => undecided.has(permission));
  if (undecidedPermissions.length && !isDialogOpen) {
    isDialogOpen = true;
    await new Promise((resolve) => setTimeout(resolve));
    isDialogOpen = false;
    for (const permission of undecidedPermissions) {
      if (undecided.get(permission)) undecided.delete(permission);
      else denialCounts.set(permission, (denialCounts.get(permission) ?? 0) + 1);
    }
  }
  return Object.fromEntries(permissions.map((permission) => [permission, getResult(permission)]));
}

/** Simulates a permission request, and returns the result in the format of Expo's packages. */
export async function requestSimulatedExpoPermissions(...names: string[]) {
  const results = Object.values(await requestPermissions(names.map((name) => PREFIX + name)));
  return {
    status: results.every((result) => result === 'granted') ? 'granted' : 'denied',
    canAskAgain: !results.includes('never_ask_again'),
  };
}

Object.assign(NativeModules, {
  PermissionsAndroid: {
    checkPermission: async (permission: string) => !undecided.has(permission),
    requestPermission: async (permission: string) => (await requestPermissions([permission]))[permission],
    requestMultiplePermissions: requestPermissions,
    shouldShowRequestPermissionRationale: async (permission: string) => denialCounts.get(permission) === 1,
  },
});

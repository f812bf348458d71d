import { type PermissionStatus, permissions } from '@/platform/permissions';
import { showDialog, toast } from '@/ui-kit';
import {
  checkAndRequestPermission,
  requestCameraPermissions,
  requestImagePermissions,
  requestPermissionOnce,
  requestVideoPermissions,
} from './permissions';

jest.mock('@/app/texts', () => ({
  strings: (key: string, values?: { permission: string }) => (values ? `${key}: ${values.permission}` : key),
}));
jest.mock('@/ui-kit', () => ({ toast: jest.fn(), showDialog: jest.fn() }));
jest.mock('@/platform/photos', () => ({}));
const mockStored = new Map<string, unknown>();
jest.mock('./storage', () => ({
  defineStorageKey: (name: string) => name,
  getFromStorage: async (key: string) => mockStored.get(key),
  setInStorage: async (key: string, value: unknown) => mockStored.set(key, value),
}));
jest.mock('@/platform/permissions', () => ({
  permissions: {
    check: jest.fn(),
    request: jest.fn(),
    requestMultiple: jest.fn(),
    requestPhotoLibrary: jest.fn(),
    openSettings: jest.fn(),
  },
}));

const device = jest.mocked(permissions);

beforeEach(() => jest.resetAllMocks());

function mockStatuses(checked: PermissionStatus[], requested: PermissionStatus[]) {
  for (const status of checked) device.check.mockResolvedValueOnce(status);
  device.requestMultiple.mockResolvedValue(requested);
  device.request.mockResolvedValue(requested[0] ?? 'denied');
}

const getShownTexts = () => [
  ...jest.mocked(toast).mock.calls.map(([{ body }]) => body),
  ...jest.mocked(showDialog).mock.calls.map(([{ message }]) => message),
];

test.each<[PermissionStatus[], PermissionStatus[], boolean, string | undefined]>([
  [['granted', 'granted'], [], true, undefined],
  [['denied', 'granted'], ['granted', 'granted'], true, undefined],
  [['denied', 'denied'], ['granted', 'denied'], false, 'permission_denied'],
  [['denied', 'denied'], ['granted', 'blocked'], false, 'permission_blocked: permission_RECORD_AUDIO'],
  [['blocked', 'blocked'], [], false, 'permission_blocked: permission_CAMERA, permission_RECORD_AUDIO'],
  [['granted', 'unavailable'], [], false, undefined],
])(
  'camera and microphone are %p, and %p after a request: returns %p',
  async (checked, requested, allowed, shown) => {
    mockStatuses(checked, requested);
    expect(await requestVideoPermissions()).toBe(allowed);
    expect(getShownTexts()).toEqual(shown ? [shown] : []);
    expect(device.requestMultiple).toHaveBeenCalledTimes(requested.length ? 1 : 0);
  },
);

test.each<[PermissionStatus, boolean, string[]]>([
  ['granted', true, []],
  ['limited', true, []],
  ['denied', false, ['permission_denied']],
  ['blocked', false, ['permission_blocked: permission_READ_MEDIA_IMAGES']],
])('returns whether the app may read photos if the permission is %s', async (status, allowed, shown) => {
  device.requestPhotoLibrary.mockResolvedValue(status);
  expect(await requestImagePermissions()).toBe(allowed);
  expect(getShownTexts()).toEqual(shown);
});

test("returns false if the permissions can't be checked", async () => {
  device.check.mockRejectedValueOnce(new Error('gone'));
  expect(await requestCameraPermissions()).toBe(false);
});

test('explains a denied permission only if showToasts is true', async () => {
  mockStatuses(['denied', 'denied'], ['blocked']);
  await expect(checkAndRequestPermission('android.permission.CAMERA')).rejects.toBe('denied');
  expect(toast).not.toHaveBeenCalled();
  await expect(checkAndRequestPermission('android.permission.CAMERA', true)).rejects.toBe('denied');
  expect(toast).toHaveBeenCalledWith({
    type: 'error',
    body: 'permission_blocked: android.permission.CAMERA',
  });
});

test.each<[string, boolean, PermissionStatus[], string[]]>([
  ['only once', false, ['denied'], []],
  [
    'until Android blocks the permission, if it is important',
    true,
    ['denied', 'blocked'],
    ['permission_denied', 'permission_blocked: permission_POST_NOTIFICATIONS'],
  ],
])('requests a permission without any action by the user %s', async (_, isImportant, statuses, shown) => {
  mockStored.clear();
  device.check.mockResolvedValue('denied');
  for (const status of statuses) device.request.mockResolvedValueOnce(status);
  for (let start = 0; start < 3; start++) {
    expect(
      await requestPermissionOnce('android.permission.POST_NOTIFICATIONS', isImportant).catch(() => false),
    ).toBe(false);
  }
  expect(device.request).toHaveBeenCalledTimes(statuses.length);
  expect(getShownTexts()).toEqual(shown);
});

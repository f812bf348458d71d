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
  storageKey: (name: string) => name,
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

function given(checked: PermissionStatus[], requested: PermissionStatus[]) {
  for (const status of checked) device.check.mockResolvedValueOnce(status);
  device.requestMultiple.mockResolvedValue(requested);
  device.request.mockResolvedValue(requested[0] ?? 'denied');
}

const shownTexts = () => [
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
])('camera and microphone %p, then %p: %p', async (checked, requested, allowed, shown) => {
  given(checked, requested);
  expect(await requestVideoPermissions()).toBe(allowed);
  expect(shownTexts()).toEqual(shown ? [shown] : []);
  expect(device.requestMultiple).toHaveBeenCalledTimes(requested.length ? 1 : 0);
});

test.each<[PermissionStatus, boolean, string[]]>([
  ['granted', true, []],
  ['limited', true, []],
  ['denied', false, ['permission_denied']],
  ['blocked', false, ['permission_blocked: permission_READ_MEDIA_IMAGES']],
])('photos that are %s', async (status, allowed, shown) => {
  device.requestPhotoLibrary.mockResolvedValue(status);
  expect(await requestImagePermissions()).toBe(allowed);
  expect(shownTexts()).toEqual(shown);
});

test('a failing permission service grants nothing', async () => {
  device.check.mockRejectedValueOnce(new Error('gone'));
  expect(await requestCameraPermissions()).toBe(false);
});

test('one permission: a refusal is explained only when asked for', async () => {
  given(['denied', 'denied'], ['blocked']);
  await expect(checkAndRequestPermission('android.permission.CAMERA')).rejects.toBe('denied');
  expect(toast).not.toHaveBeenCalled();
  await expect(checkAndRequestPermission('android.permission.CAMERA', true)).rejects.toBe('denied');
  expect(toast).toHaveBeenCalledWith({
    type: 'error',
    body: 'permission_blocked: android.permission.CAMERA',
  });
});

test.each<[string, boolean, PermissionStatus[], string[]]>([
  ['put once', false, ['denied'], []],
  [
    'put until Android takes the refusal for good when it is important',
    true,
    ['denied', 'blocked'],
    ['permission_denied', 'permission_blocked: permission_POST_NOTIFICATIONS'],
  ],
])('a question without a press is %s', async (_, isImportant, answers, shown) => {
  mockStored.clear();
  device.check.mockResolvedValue('denied');
  for (const answer of answers) device.request.mockResolvedValueOnce(answer);
  for (let start = 0; start < 3; start++) {
    expect(
      await requestPermissionOnce('android.permission.POST_NOTIFICATIONS', isImportant).catch(() => false),
    ).toBe(false);
  }
  expect(device.request).toHaveBeenCalledTimes(answers.length);
  expect(shownTexts()).toEqual(shown);
});

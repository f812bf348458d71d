import type { Permission, PermissionStatus } from '@/platform/permissions';
import { isRTL } from './theme';

// Texts of the UI kit itself in Arabic and English, most of them for screen readers.
const texts = {
  back: ['رجوع', 'Back'],
  calendar: ['التقويم', 'Calendar'],
  choosePicture: ['قم بتحديد الصورة وإضافتها', 'Choose the picture and add it'],
  clear: ['مسح', 'Clear'],
  close: ['إغلاق', 'Close'],
  day: ['اليوم', 'Day'],
  decrease: ['إنقاص', 'Decrease'],
  delete: ['حذف', 'Delete'],
  hijri: ['هجري', 'Hijri'],
  hour: ['الساعة', 'Hour'],
  increase: ['زيادة', 'Increase'],
  loading: ['جارٍ التحميل', 'Loading'],
  minute: ['الدقيقة', 'Minute'],
  month: ['الشهر', 'Month'],
  noResult: ['لا توجد نتائج', 'No result found'],
  nextMonth: ['الشهر التالي', 'Next month'],
  ok: ['موافق', 'Ok'],
  previousMonth: ['الشهر السابق', 'Previous month'],
  progress: ['التقدم', 'Progress'],
  search: ['بحث', 'Search'],
  star: ['نجمة', 'Star'],
  unreadablePicture: [
    'صيغة الملف غير مدعومة، الرجاء اختيار ملف اخر',
    'The file format is not supported, please choose another file',
  ],
  verificationCode: ['رمز التحقق', 'Verification code'],
  year: ['السنة', 'Year'],
} as const;

export const kitText = (key: keyof typeof texts): string => texts[key][isRTL() ? 0 : 1];

/** Functions that the app provides at startup, because the UI kit doesn't know the app's screens. */
export interface AppCallbacks {
  /** Goes back one screen, if possible. */
  goBack(): void;
  /** Returns a key that is different for each open screen. */
  getCurrentRouteKey(): string | undefined;
  /** Hook. The returned function checks whether the screen of the calling component is the current one. */
  useGetIsCurrentScreen(): () => boolean;
  /** Hook. Returns whether another screen covers the screen of the calling component. */
  useIsScreenCovered(): boolean;
  /** Hook. Calls `close` when a link or push message takes the user to another screen. */
  useCloseOnLinkOrPushMessage(close: () => void): void;
  /** Returns the headers that the server requires in requests for images. */
  getImageHeaders(): Record<string, string>;
  /** Throws if a permission is missing. If the user has denied the permission, shows a message first. */
  assertPermissionGranted(permission: Permission, status: PermissionStatus): void;
}

const alwaysCurrent = () => true;
const defaultCallbacks: AppCallbacks = {
  goBack() {},
  getCurrentRouteKey: () => undefined,
  useGetIsCurrentScreen: () => alwaysCurrent,
  useIsScreenCovered: () => false,
  useCloseOnLinkOrPushMessage() {},
  getImageHeaders: () => ({}),
  assertPermissionGranted(_, status) {
    if (status !== 'granted' && status !== 'limited') throw status;
  },
};
let appCallbacks = defaultCallbacks;

export function setAppCallbacks(callbacks: Partial<AppCallbacks>): void {
  appCallbacks = { ...defaultCallbacks, ...callbacks };
}

export const getCurrentRouteKey = () => appCallbacks.getCurrentRouteKey();
export const getImageHeaders = () => appCallbacks.getImageHeaders();
export const goBack = () => appCallbacks.goBack();
export const useGetIsCurrentScreen = () => appCallbacks.useGetIsCurrentScreen();
export const useIsScreenCovered = () => appCallbacks.useIsScreenCovered();
export const assertPermissionGranted: AppCallbacks['assertPermissionGranted'] = (...args) =>
  appCallbacks.assertPermissionGranted(...args);
export const useCloseOnLinkOrPushMessage = (close: () => void) =>
  appCallbacks.useCloseOnLinkOrPushMessage(close);

import type { Permission, PermissionStatus } from '@/platform/permissions';
import { isRTL } from './theme';

// What the kit says of its own accord, most of it to screen readers, in Arabic and in English.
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

/** What the kit can't know: the screens it is drawn on. The app sets it once. */
export interface KitHandle {
  /** Goes back one screen, if there is one to go back to. */
  goBack(): void;
  /** Tells one page from another. */
  currentPage(): string | undefined;
  /** A hook: tells of the screen that calls it whether it is the one on top. */
  useIsCurrentScreen(): () => boolean;
  /** A hook: whether another page lies over the screen that calls it. */
  useIsCovered(): boolean;
  /** A hook: `close` runs when a link or a push message calls the user away from the screen. */
  useCloseOnNavigation(close: () => void): void;
  /** Fails where a permission was refused, once the user has been told why nothing happens. */
  checkPermission(permission: Permission, status: PermissionStatus): void;
}

const alwaysCurrent = () => true;
const onOnePage: KitHandle = {
  goBack() {},
  currentPage: () => undefined,
  useIsCurrentScreen: () => alwaysCurrent,
  useIsCovered: () => false,
  useCloseOnNavigation() {},
  checkPermission(_, status) {
    if (status !== 'granted' && status !== 'limited') throw status;
  },
};
let handle = onOnePage;

export function setKitHandle(next: Partial<KitHandle>): void {
  handle = { ...onOnePage, ...next };
}

export const currentPage = () => handle.currentPage();
export const goBack = () => handle.goBack();
export const useIsCurrentScreen = () => handle.useIsCurrentScreen();
export const useIsCovered = () => handle.useIsCovered();
export const checkPermission: KitHandle['checkPermission'] = (...asked) => handle.checkPermission(...asked);
export const useCloseOnNavigation = (close: () => void) => handle.useCloseOnNavigation(close);

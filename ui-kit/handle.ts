/**
 * What the kit says aloud to a screen reader. The app hands over its own
 * wording when it knows its language.
 */
export interface KitTexts {
  back: string;
  clear: string;
  close: string;
  day: string;
  decrease: string;
  delete: string;
  hour: string;
  increase: string;
  minute: string;
  month: string;
  nextMonth: string;
  previousMonth: string;
  search: string;
  star: string;
  verificationCode: string;
  year: string;
}

let texts: KitTexts = {
  back: 'رجوع',
  clear: 'مسح',
  close: 'إغلاق',
  day: 'اليوم',
  decrease: 'إنقاص',
  delete: 'حذف',
  hour: 'الساعة',
  increase: 'زيادة',
  minute: 'الدقيقة',
  month: 'الشهر',
  nextMonth: 'الشهر التالي',
  previousMonth: 'الشهر السابق',
  search: 'بحث',
  star: 'نجمة',
  verificationCode: 'رمز التحقق',
  year: 'السنة',
};

export function setKitTexts(changes: Partial<KitTexts>): void {
  texts = { ...texts, ...changes };
}

export function kitText(key: keyof KitTexts): string {
  return texts[key];
}

/** What the kit can't know: the screens it is drawn on. The app sets it once. */
export interface KitHandle {
  /** Goes back one screen, if there is one to go back to. */
  goBack(): void;
  /** A hook: tells of the screen that calls it whether it is the one on top. */
  useIsCurrentScreen(): () => boolean;
}

const alwaysCurrent = () => true;
let handle: KitHandle = { goBack() {}, useIsCurrentScreen: () => alwaysCurrent };

export function setKitHandle(next: KitHandle): void {
  handle = next;
}

export const goBack = () => handle.goBack();
export const useIsCurrentScreen = () => handle.useIsCurrentScreen();

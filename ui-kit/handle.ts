/**
 * What the kit says aloud to a screen reader. The app hands over its own
 * wording when it knows its language.
 */
export interface KitTexts {
  clear: string;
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
  clear: 'مسح',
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

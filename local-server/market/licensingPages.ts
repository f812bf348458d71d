import type { LicensingPage } from '@/contract/generated/server';

/** Fees for an ad license, in riyals. */
export const adFees = { rent: 99, sale: 199 };

/** Texts of the screen that introduces the license service. */
export const licensingPages: Record<'ar' | 'en', LicensingPage> = {
  ar: {
    title: 'إصدار ترخيص الإعلان',
    subtitle: 'نصدر ترخيص إعلانك من الهيئة العامة للعقار نيابة عنك.',
    sections: [
      {
        title: 'ما الذي تحتاجه؟',
        bullets: ['رقم الصك أو رقم العقار في السجل العقاري', 'رقم هوية المالك وتاريخ ميلاده'],
      },
      { title: 'كم تستغرق الخدمة؟', bullets: ['يوم عمل واحد بعد سداد الرسوم'] },
    ],
    table: {
      headers: ['نوع الإعلان', 'الرسوم'],
      rows: [
        ['إيجار', `${adFees.rent} ريال`],
        ['بيع', `${adFees.sale} ريال`],
      ],
    },
    continue_button_text: 'استمرار',
    notes: ['الأسعار شاملة ضريبة القيمة المضافة', 'يسري الترخيص سنة واحدة'],
    subscription_button: { note: 'لديك عدة إعلانات؟', text: 'اطلع على الباقات', show_button: true },
  },
  en: {
    title: 'Get an ad license',
    subtitle: 'We get your ad license from the Real Estate General Authority for you.',
    sections: [
      {
        title: 'What do you need?',
        bullets: ['The deed number, or the number in the property register', "The owner's ID and birth date"],
      },
      { title: 'How long does it take?', bullets: ['One working day once the fee is paid'] },
    ],
    table: {
      headers: ['Ad', 'Fee'],
      rows: [
        ['For rent', `${adFees.rent} SAR`],
        ['For sale', `${adFees.sale} SAR`],
      ],
    },
    continue_button_text: 'Continue',
    notes: ['Prices include VAT', 'A license is valid for one year'],
    subscription_button: { note: 'Do you have many ads?', text: 'See the packages', show_button: true },
  },
};

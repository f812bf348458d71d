import { choices, type FieldDefinition, number, text } from './definition';

const pleaseEnter = { ar: 'يرجى الإدخال ...', en: 'Please enter...' };
const priceInRiyals = { ar: 'السعر الإجمالي (ريال)', en: 'Price (SAR)' };

/** Area, prices, rent period and description. */
export const secondPage = {
  area: number('المساحة', 'Area', 1, 1000000, {
    placeholder: pleaseEnter,
    errorMessage: { ar: 'الرجاء إدخال المساحة', en: 'Please enter area' },
  }),
  price: number('السعر الإجمالي', 'Price', 100, 100000000, {
    placeholder: pleaseEnter,
    errorMessage: { ar: 'الرجاء إدخال السعر', en: 'Please enter price' },
  }),
  price_2_payments: number('دفع نصف سنوي', 'Semiannually Payments', 100, 100000000, {
    placeholder: priceInRiyals,
  }),
  price_4_payments: number('دفع ربع سنوي', 'Quarterly Payments', 100, 100000000, {
    placeholder: priceInRiyals,
  }),
  price_12_payments: number('دفع شهري', 'Monthly Payments', 100, 100000000, {
    placeholder: { ar: 'السعر الشهري', en: 'Monthly Price (SAR)' },
  }),
  meter_price: number('سعر المتر', 'Meter price', 1, 1000000, {
    placeholder: pleaseEnter,
    errorMessage: { ar: 'الرجاء إدخال سعر المتر', en: 'Please enter meter price' },
  }),
  rent_period: choices(
    'taps',
    'نوع الإيجار',
    'Rent Period',
    2,
    { ar: ['شهري', 'سنويًا'], en: ['Monthly', 'Yearly'] },
    3,
  ),
  content: {
    ...text('الوصف', 'Description'),
    placeholder: {
      ar: 'اكتب اي تفاصيل إضافية حول العقار ...',
      en: 'Write any additional details about the property...',
    },
  },
} satisfies Record<string, FieldDefinition>;

import { defineChoiceField, defineNumberField, defineTextField, type FieldDefinition } from './definition';

const pleaseEnter = { ar: 'يرجى الإدخال ...', en: 'Please enter...' };
const priceInRiyals = { ar: 'السعر الإجمالي (ريال)', en: 'Price (SAR)' };

/** Fields on the second page of the listing form: area, prices, rent period, and description. */
export const secondPageDefinitions = {
  area: defineNumberField('المساحة', 'Area', 1, 1000000, {
    placeholder: pleaseEnter,
    errorMessage: { ar: 'الرجاء إدخال المساحة', en: 'Please enter area' },
  }),
  price: defineNumberField('السعر الإجمالي', 'Price', 100, 100000000, {
    placeholder: pleaseEnter,
    errorMessage: { ar: 'الرجاء إدخال السعر', en: 'Please enter price' },
  }),
  price_2_payments: defineNumberField('دفع نصف سنوي', 'Semiannually Payments', 100, 100000000, {
    placeholder: priceInRiyals,
  }),
  price_4_payments: defineNumberField('دفع ربع سنوي', 'Quarterly Payments', 100, 100000000, {
    placeholder: priceInRiyals,
  }),
  price_12_payments: defineNumberField('دفع شهري', 'Monthly Payments', 100, 100000000, {
    placeholder: { ar: 'السعر الشهري', en: 'Monthly Price (SAR)' },
  }),
  meter_price: defineNumberField('سعر المتر', 'Meter price', 1, 1000000, {
    placeholder: pleaseEnter,
    errorMessage: { ar: 'الرجاء إدخال سعر المتر', en: 'Please enter meter price' },
  }),
  rent_period: defineChoiceField(
    'taps',
    'نوع الإيجار',
    'Rent Period',
    2,
    { ar: ['شهري', 'سنويًا'], en: ['Monthly', 'Yearly'] },
    3,
  ),
  content: {
    ...defineTextField('الوصف', 'Description'),
    placeholder: {
      ar: 'اكتب اي تفاصيل إضافية حول العقار ...',
      en: 'Write any additional details about the property...',
    },
  },
} satisfies Record<string, FieldDefinition>;

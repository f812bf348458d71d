/*
 * Describes the service of transferring a home's ownership and takes orders for it. The texts are
 * constants in both languages, and the order itself is handed to orderService, so nothing is
 * stored here.
 */
import type { Resolvers } from '@/contract/generated/server';
import { orderedServices, orderService } from './orderedServices';

const description = {
  ar: {
    description: 'ننقل ملكية العقار من البائع إلى المشتري نيابة عنك، من مراجعة الصك إلى إصدار الصك الجديد.',
    steps: ['نراجع الصك والهوية', 'نحجز موعد الإفراغ', 'تصلك نسخة من الصك الجديد'],
  },
  en: {
    description:
      'We hand the home over from seller to buyer for you, from the check of the deed to the new one.',
    steps: ['We check deed and identity', 'We book the appointment', 'You get a copy of the new deed'],
  },
};

const confirmation = {
  ar: { title: 'تأكيد الطلب', text: 'سترسل بياناتك إلى مقدم الخدمة بعد سداد الرسوم.' },
  en: { title: 'Confirm the request', text: 'Your data go to the service provider once the fee is paid.' },
};

export const conveyance: Resolvers = {
  ListingTitlingQueries: {
    // The texts travel as JSON strings holding both languages, so the receiver parses them and
    // picks one. The transaction type is looked up under the same key that createRequest orders
    // with; the two must stay equal.
    getDescription: () => ({
      description: JSON.stringify(description),
      fees: 750,
      transaction_type: orderedServices.conveyance,
      confirmation: JSON.stringify(confirmation),
    }),
  },
  ListingTitlingMutations: { createRequest: (_, __, context) => orderService(context, 'conveyance') },
};

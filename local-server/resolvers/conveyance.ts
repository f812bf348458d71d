/*
 * Describes the property transfer service, with its fee and transaction type, and passes new
 * requests to the ordering code shared with other services.
 */
import type { Resolvers } from '@/contract/generated/server';
import { orderService, serviceTransactionTypes } from './orderedServices';

/**
 * Both languages go out together and the client picks one, so `ar` and `en` must keep the same
 * keys.
 */
const description = {
  ar: {
    description: 'ننقل ملكية العقار من البائع إلى المشتري نيابة عنك، من مراجعة الصك إلى إصدار الصك الجديد.',
    steps: ['نراجع الصك والهوية', 'نحجز موعد الإفراغ', 'تصلك نسخة من الصك الجديد'],
  },
  en: {
    description:
      'We transfer the property to the buyer for you, from checking the deed to issuing the new one.',
    steps: [
      'We check the deed and your identity',
      'We book the transfer appointment',
      'You get a copy of the new deed',
    ],
  },
};

const confirmation = {
  ar: { title: 'تأكيد الطلب', text: 'سنرسل بياناتك إلى مقدم الخدمة بعد سداد الرسوم.' },
  en: {
    title: 'Confirm the request',
    text: 'We will send your details to the service provider once the fee is paid.',
  },
};

export const conveyance: Resolvers = {
  ListingTitlingQueries: {
    // The texts are sent as JSON strings inside single fields, so the client has to parse
    // `description` and `confirmation` before showing them.
    getDescription: () => ({
      description: JSON.stringify(description),
      fees: 750,
      transaction_type: serviceTransactionTypes.conveyance,
      confirmation: JSON.stringify(confirmation),
    }),
  },
  ListingTitlingMutations: { createRequest: (_, __, context) => orderService(context, 'conveyance') },
};

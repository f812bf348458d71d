/*
 * Answers a configuration query for an operator's storefront with a heading, service tiles and
 * banners, all built from constants and the request's origin and language. One icon key yields
 * both image addresses and the link of its tile, so changing a key moves all three.
 */
import type { Resolvers } from '@/contract/generated/server';

const services = [
  { icon: 'fibre', ar: 'إنترنت الألياف', en: 'Fiber internet' },
  { icon: 'phone', ar: 'باقات الجوال', en: 'Mobile plans' },
  { icon: 'home', ar: 'إنترنت منزلي 5G', en: '5G at home' },
  { icon: 'plug', ar: 'المنزل الذكي', en: 'Smart home' },
  { icon: 'shop', ar: 'المتجر', en: 'Shop' },
  { icon: 'people', ar: 'باقات العائلة', en: 'Family plans' },
  { icon: 'wrench', ar: 'الدعم الفني', en: 'Technical support' },
];

export const operatorOffers: Resolvers = {
  InfoQueries: {
    // The rest pattern leaves just `ar` and `en` in `names`, so `language` can index it directly.
    stc_configurations: (_, __, { origin, language }) => ({
      header_text:
        language === 'ar' ? 'اختر الخدمة المناسبة لمنزلك' : 'Choose the service that suits your home',
      services: services.map(({ icon, ...names }) => ({
        icon: `${origin}/files/icons/projects/${icon}.svg`,
        icon_png: `${origin}/files/icons/projects/${icon}.png`,
        text: names[language],
        link: `${origin}/site/operator/${icon}`,
      })),
      banners: ['tower-4', 'living-8', 'villa-12'].map((picture) => ({
        img: `${origin}/images/${picture}.jpg`,
        link: `${origin}/site/operator/offers`,
      })),
    }),
  },
};

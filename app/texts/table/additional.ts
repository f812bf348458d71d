// Texts that came with this client's own screens.
export const additional = {
  fiber: { ar: 'ألياف', en: 'Fiber' },
  retry: { ar: 'أعد المحاولة', en: 'Try again' },
  offline_hint: {
    ar: 'تأكد من اتصالك بالإنترنت ثم أعد المحاولة',
    en: 'Check your internet connection and try again',
  },
  loading: { ar: 'جار التحميل', en: 'Loading' },
  listings_not_loaded: { ar: 'تعذر تحميل الإعلانات', en: 'The listings could not be loaded' },
  change_search: { ar: 'عدّل البحث', en: 'Change the search' },
  previous: { ar: 'السابق', en: 'previous' },
  image_not_uploaded: {
    ar: 'تعذر رفع الصورة، حاول مرة أخرى',
    en: 'The picture could not be uploaded, please try again',
  },
  reviews_not_loaded: { ar: 'تعذر تحميل التقييمات', en: 'The reviews could not be loaded' },
  profile_not_loaded: { ar: 'تعذر تحميل الملف الشخصي', en: 'The profile could not be loaded' },
};

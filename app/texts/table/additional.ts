/** Texts that came with this client's own screens. */
export const additional = {
  fiber: { ar: 'ألياف', en: 'Fiber' },
  retry: { ar: 'إعادة المحاولة', en: 'Try again' },
  offline_hint: {
    ar: 'الرجاء التأكد من الاتصال بالإنترنت ثم إعادة المحاولة',
    en: 'Check your internet connection and try again',
  },
  request_failed: {
    ar: 'تعذر إتمام الطلب، الرجاء المحاولة بعد قليل ({{status}})',
    en: "That didn't work. Try again shortly ({{status}})",
  },
  loading: { ar: 'جارٍ التحميل', en: 'Loading' },
  listings_not_loaded: { ar: 'تعذر تحميل الإعلانات', en: "Couldn't load the listings" },
  listing_not_loaded: { ar: 'تعذر تحميل تفاصيل الإعلان', en: "Couldn't load the listing's details" },
  questions_not_loaded: { ar: 'تعذر تحميل الأسئلة', en: "Couldn't load the questions" },
  list_not_loaded: { ar: 'تعذر تحميل القائمة', en: "Couldn't load the list" },
  page_not_loaded: { ar: 'تعذر تحميل الصفحة', en: "Couldn't load the page" },
  change_search: { ar: 'تعديل البحث', en: 'Change the search' },
  previous: { ar: 'السابق', en: 'previous' },
  image_not_uploaded: {
    ar: 'تعذر رفع الصورة، الرجاء المحاولة مرة أخرى',
    en: "Couldn't upload the picture. Try again",
  },
  profile_not_loaded: { ar: 'تعذر تحميل الملف الشخصي', en: "Couldn't load the profile" },
};

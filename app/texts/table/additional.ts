// Texts that came with this client's own screens.
export const additional = {
  fiber: { ar: 'ألياف', en: 'Fiber' },
  retry: { ar: 'أعد المحاولة', en: 'Try again' },
  offline_hint: {
    ar: 'تأكد من اتصالك بالإنترنت ثم أعد المحاولة',
    en: 'Check your internet connection and try again',
  },
};

export const landSearch = {
  block: { ar: 'البلوك', en: 'block' },
  estate_plan: { ar: 'المخطط', en: 'Estate plan' },
  external_map: { ar: 'فتح في الخرائط', en: 'Open in maps' },
  parcel: { ar: 'القطعة', en: 'Parcel' },
  parcel_info: { ar: 'معلومات العقار', en: 'Property info' },
  parcel_no: { ar: 'رقم القطعة', en: 'Parcel number' },
  parcel_plan_search: { ar: 'المخططات', en: 'Parcel plan' },
  plan_no: { ar: 'رقم المخطط', en: 'Plan number' },
  search_again: { ar: 'إعادة البحث', en: 'Search Again' },
};

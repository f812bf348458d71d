export const privateListings = {
  add_private_listing: { ar: 'إضافة إعلان خاص', en: 'Add private listing' },
  additional_information: { ar: 'معلومات إضافية', en: 'Additional Information' },
  duration_in_months: { ar: 'المدة (بالأشهر)', en: 'Duration (in months)' },
  min_private_listing_price_error: {
    ar: 'سعر العقار لا يمكن ان يقل عن {{minPrice}}',
    en: 'Listing Price can be less then {{minPrice}}',
  },
  private_listing: { ar: 'إعلان خاص', en: 'Private listing' },
  private_listings: { ar: 'الإعلانات الخاصة', en: 'Private listings' },
  starting_price: { ar: 'السعر الابتدائي', en: 'Starting price' },
};

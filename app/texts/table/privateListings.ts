export const privateListings = {
  add_private_listing: { ar: 'Add private listing', en: 'Add private listing' },
  additional_information: { ar: 'Additional Information', en: 'Additional Information' },
  duration_in_months: { ar: 'Duration (in months)', en: 'Duration (in months)' },
  min_private_listing_price_error: {
    ar: 'سعر العقار لا يمكن ان يقل عن {{minPrice}}',
    en: 'Listing Price can be less then {{minPrice}}',
  },
  private_listings: { ar: 'Private listings', en: 'Private listings' },
};

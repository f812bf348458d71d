export const map = {
  ':current of :total shown': {
    ar: '{{current}} من {{total}} إعلان. قرب أكثر لجميع الإعلانات',
    en: '{{current}} of {{total}} shown.',
  },
  browse_daily_rental: { ar: 'Browse Daily Rental', en: 'Browse Daily Rental' },
  cannot_search_outside_saudi: {
    ar: 'Sorry, you cannot search for properties outside the Kingdom of Saudi Arabia.',
    en: 'Sorry, you cannot search for properties outside the Kingdom of Saudi Arabia.',
  },
  choose_booking_date: { ar: 'Choose Reservation Date', en: 'Choose Reservation Date' },
  daily_categories_alert: {
    ar: 'There are many offers in the daily rental section (daily - monthly)',
    en: 'There are many offers in the daily rental section (daily - monthly)',
  },
  delete_all: { ar: 'Delete calls records', en: 'Delete calls records' },
  last_calls: { ar: 'Last Calls', en: 'Last Calls' },
  listing_list: { ar: 'Listings', en: 'Listings' },
  please_choose_date_range: { ar: 'Please choose date range:', en: 'Please choose date range:' },
  show_list: { ar: 'Show List', en: 'Show List' },
  sort_nearest: { ar: 'Nearest', en: 'Nearest' },
  sort_price: { ar: 'Price', en: 'Price' },
  special_offers: { ar: 'Specials Ads', en: 'Specials Ads' },
  start_again: { ar: 'Start Again', en: 'Start Again' },
  today_ads: { ar: 'Today Ads', en: 'Today Ads' },
  today_ads_and_special_ads: { ar: 'Today Ads & Special Ads', en: 'Today Ads & Special Ads' },
};

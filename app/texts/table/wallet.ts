export const wallet = {
  creation_date: { ar: 'Creation Date', en: 'Creation Date' },
  points_expired: { ar: 'Points expired', en: 'Points expired' },
  points_min_error: {
    ar: 'Please enter a value greater than 10',
    en: 'Please enter a value greater than 10',
  },
  points_purchased: { ar: 'Points purchased', en: 'Points purchased' },
  points_usage_info: {
    ar: '* The balance can be used to purchase Tarvik services like Daily/Monthly unit bookings, listing promotions, etc',
    en: '* The balance can be used to purchase Tarvik services like Daily/Monthly unit bookings, listing promotions, etc',
  },
  points_used: { ar: 'Points used', en: 'Points used' },
  records: { ar: 'Records', en: 'Records' },
  topup: { ar: 'Top-up', en: 'Top-up' },
  view_more: { ar: '(View More)', en: '(View More)' },
};

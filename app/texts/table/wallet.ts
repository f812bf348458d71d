export const wallet = {
  balance: { ar: 'الرصيد', en: 'Balance' },
  creation_date: { ar: 'تاريخ الإنشاء', en: 'Creation Date' },
  point_type_charge: { ar: 'إضافة رصيد إلى المحفظة', en: 'Wallet Top-up' },
  point_type_expiration: { ar: 'رصيد منتهي', en: 'Expired Balance' },
  point_type_service: { ar: 'تكلفة خدمة', en: 'Service Cost' },
  points_expired: { ar: 'منتهية', en: 'Expired' },
  points_expiry_info: {
    ar: 'تنتهي صلاحية الرصيد بعد سنة من إضافته',
    en: 'Balance expires one year after it was added',
  },
  points_min_error: { ar: 'الرجاء إدخال 10 ريال على الأقل', en: 'Please enter a value greater than 10' },
  points_purchased: { ar: 'مضافة', en: 'Purchased' },
  points_sar: { ar: 'ريال', en: 'SAR' },
  points_usage_info: {
    ar: '* يمكن استخدام الرصيد لشراء خدمات ترفيك، مثل حجز الوحدات اليومية والشهرية وتمييز الإعلانات',
    en: '* The balance can be used to purchase Tarvik services like Daily/Monthly unit bookings, listing promotions, etc',
  },
  points_used: { ar: 'مستخدمة', en: 'Used' },
  records: { ar: 'السجل', en: 'Records' },
  topup: { ar: 'إضافة رصيد', en: 'Top-up' },
  value_points: { ar: 'القيمة', en: 'Value' },
  view_more: { ar: '(عرض المزيد)', en: '(View More)' },
};

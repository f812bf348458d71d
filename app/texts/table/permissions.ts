export const permissions = {
  ACCESS_FINE_LOCATION: { ar: 'تحديد الموقع', en: 'location permission' },
  'android.permission.ACCESS_FINE_LOCATION': { ar: 'تحديد الموقع', en: 'location permission' },
  'android.permission.CAMERA': { ar: 'الكاميرا', en: 'camera' },
  'android.permission.POST_NOTIFICATIONS': { ar: 'الإشعارات', en: 'notifications' },
  'android.permission.WRITE_EXTERNAL_STORAGE': { ar: 'الوصول للملفات', en: 'storage access' },
  CAMERA: { ar: 'الكاميرا', en: 'camera' },
  permission_blocked: {
    ar: 'بعض خصائص التطبيق لن تعمل، لقد تم منع الوصول لصلاحية {{permission}}، الرجاء تفعيل الصلاحية من أذونات التطبيق',
    en: 'Some features will not work properly, access to {{permission}} permission was denied\nPlease allow this permission from app settings',
  },
  permission_CAMERA: { ar: 'الكاميرا', en: 'Camera' },
  permission_denied: {
    ar: 'بعض خصائص التطبيق لن تعمل الرجاء تفعيل الوصول للصلاحيات من اذونات التطبيق',
    en: 'Some features will not work properly, \nPlease allow permissions from app settings',
  },
  permission_POST_NOTIFICATIONS: { ar: 'الإشعارات', en: 'Notifications' },
  permission_READ_EXTERNAL_STORAGE: { ar: 'الملفات والوسائط', en: 'Files and media' },
  permission_READ_MEDIA_IMAGES: { ar: 'الملفات والوسائط', en: 'Files and media' },
  permission_READ_MEDIA_VIDEO: { ar: 'الملفات والوسائط', en: 'Files and media' },
  permission_RECORD_AUDIO: { ar: 'الميكروفون', en: 'Microphone' },
  permission_unavailable: {
    ar: 'لا يمكن الوصول لهذه الخاصية في هذا الجهاز',
    en: "This feature can't be accessible from this device",
  },
  permission_WRITE_EXTERNAL_STORAGE: { ar: 'الملفات والوسائط', en: 'Files and media' },
  RECORD_AUDIO: { ar: 'الميكروفون', en: 'microphone' },
  WRITE_EXTERNAL_STORAGE: { ar: 'الوصول للملفات', en: 'storage access' },
};

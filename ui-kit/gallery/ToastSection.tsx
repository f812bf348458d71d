import { TarvikButton } from '../buttons';
import { TarvikToast, toast } from '../toasts';
import { localized } from './localized';

export function ToastSection() {
  return (
    <>
      <TarvikToast type="tarvikSuccess" title={localized('تم حفظ التغييرات', 'Your changes were saved')} />
      <TarvikToast
        type="tarvikQuestion"
        title={localized('يراجع الإعلان خلال ساعة', 'The listing is reviewed within an hour')}
      />
      <TarvikToast type="tarvikWarning" title={localized('تنتهي الرخصة قريبًا', 'The licence ends soon')} />
      <TarvikToast
        type="tarvikError"
        title={localized('تعذر إرسال الطلب', 'The request could not be sent')}
      />
      <TarvikButton
        title={localized('إظهار إشعار', 'Show a toast')}
        onPress={() => toast({ body: localized('أضيف إلى المفضلة', 'Added to favourites') })}
      />
      <TarvikButton
        type="outline"
        color="attention"
        title={localized('إظهار خطأ', 'Show an error')}
        onPress={() =>
          toast({ type: 'error', body: localized('لا يوجد اتصال بالإنترنت', 'There is no connection') })
        }
      />
    </>
  );
}

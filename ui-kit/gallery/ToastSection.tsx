import { TarvikButton } from '../buttons';
import { TarvikToast, toast } from '../toasts';
import { say } from './say';

export function ToastSection() {
  return (
    <>
      <TarvikToast type="tarvikSuccess" title={say('تم حفظ التغييرات', 'Your changes were saved')} />
      <TarvikToast
        type="tarvikQuestion"
        title={say('يراجع الإعلان خلال ساعة', 'The listing is reviewed within an hour')}
      />
      <TarvikToast type="tarvikWarning" title={say('تنتهي الرخصة قريبًا', 'The licence ends soon')} />
      <TarvikToast type="tarvikError" title={say('تعذر إرسال الطلب', 'The request could not be sent')} />
      <TarvikButton
        title={say('إظهار إشعار', 'Show a toast')}
        onPress={() => toast({ body: say('أضيف إلى المفضلة', 'Added to favourites') })}
      />
      <TarvikButton
        type="outline"
        color="attention"
        title={say('إظهار خطأ', 'Show an error')}
        onPress={() =>
          toast({ type: 'error', body: say('لا يوجد اتصال بالإنترنت', 'There is no connection') })
        }
      />
    </>
  );
}

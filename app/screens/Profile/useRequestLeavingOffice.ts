import { requestUserRemoval } from '@/app/api/users';
import { useOrder } from '@/app/components';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';

export function useRequestLeavingOffice() {
  const { order } = useOrder('requestUserRemoval', async () => {
    await requestUserRemoval();
    toast({ body: strings('request_sent') });
  });

  const requestLeavingOffice = () =>
    showDialog({
      message: strings('leave_office_request_warning'),
      cancelable: true,
      buttons: {
        neutral: { text: strings('cancel') },
        positive: { text: strings('agree'), onPress: order },
      },
    });
  return { requestLeavingOffice };
}

import { requestUserRemoval } from '@/app/api/users';
import { useOrder } from '@/app/components';
import { isRefusal } from '@/app/core/request';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';

export function useRequestLeavingOffice() {
  const { order } = useOrder('requestUserRemoval', async () => {
    await requestUserRemoval().catch((error) => {
      // The manager may have removed the user while the app was open.
      if (isRefusal(error)) fetchAuthState();
      throw error;
    });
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

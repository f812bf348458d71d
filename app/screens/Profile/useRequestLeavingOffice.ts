import { requestUserRemoval } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { isRejection } from '@/app/core/request';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';

export function useRequestLeavingOffice() {
  const { submit } = useSubmit('requestUserRemoval', async () => {
    await requestUserRemoval().catch((error) => {
      // The manager may have removed the user while the app was open.
      if (isRejection(error)) fetchAuthState();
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
        positive: { text: strings('agree'), onPress: submit },
      },
    });
  return { requestLeavingOffice };
}

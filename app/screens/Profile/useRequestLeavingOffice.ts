import { requestUserRemoval } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { isFinalFailure } from '@/app/core/request';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';

export function useRequestLeavingOffice() {
  const { submit } = useSubmit('requestUserRemoval', async () => {
    await requestUserRemoval().catch((error) => {
      // The manager may already have removed the user from the shared account. Reload the user to show this.
      if (isFinalFailure(error)) fetchAuthState();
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

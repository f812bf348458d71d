import { logUserAction } from '@/app/core/analytics';
import { useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import type { UnitProject } from './types';

/**
 * Returns the press handler for reserving a unit. If the project requires an identity check, a dialog is
 * shown first.
 */
export function useReserveUnitPressHandler(project: UnitProject | undefined, reserve: () => void) {
  const { user, isIamVerified } = useUser();
  const { navigate } = useAppNavigation();

  function confirm(message: string, positive: { text: string; onPress: () => void }) {
    showDialog({
      message,
      cancelable: true,
      buttons: { positive, neutral: { text: strings('cancel') } },
    });
  }

  return function onBookPressed() {
    logUserAction('project_interest_request', { source: 'listing' });
    if (!project) return;
    if (!project.require_iam_to_book) {
      if (user) reserve();
      else navigate('LoginScreen');
    } else if (isIamVerified) {
      confirm(strings('project_booking_iam_true'), { text: strings('confirm'), onPress: reserve });
    } else {
      confirm(strings('project_booking_iam_false'), {
        text: strings('VERIFY_IAM_SCREEN'),
        onPress: () =>
          navigate('IAMLoginScreen', {
            desiredService: 'register_real_estate_project_interest',
            returnTo: 'BookableProjectsScreen',
          }),
      });
    }
  };
}

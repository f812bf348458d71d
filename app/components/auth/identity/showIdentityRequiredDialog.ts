// biome-ignore lint/style/noRestrictedImports: the dialog is not part of a screen, so hooks can't be used
import { navigate } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import type { IdentitySignInParams } from './IAMLoginScreen';

/** Tells the user that they must verify their identity. A button in the dialog starts the verification. */
export const showIdentityRequiredDialog = (
  settings?: IdentitySignInParams,
  message = strings('iam_verified_error'),
) =>
  showDialog({
    title: strings('VERIFY_IAM_SCREEN'),
    message,
    cancelable: true,
    buttons: {
      neutral: { text: strings('cancel') },
      positive: { text: strings('VERIFY_IAM_SCREEN'), onPress: () => navigate('IAMLoginScreen', settings) },
    },
  });

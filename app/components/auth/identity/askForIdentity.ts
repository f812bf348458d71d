// biome-ignore lint/style/noRestrictedImports: the dialog stands beside the pages.
import { navigate } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import type { IdentitySettings } from './IAMLoginScreen';

/** Says that this needs a proven identity, and leads to the proof. */
export const askForIdentity = (settings?: IdentitySettings, message = strings('iam_verified_error')) =>
  showDialog({
    title: strings('VERIFY_IAM_SCREEN'),
    message,
    cancelable: true,
    buttons: {
      neutral: { text: strings('cancel') },
      positive: { text: strings('VERIFY_IAM_SCREEN'), onPress: () => navigate('IAMLoginScreen', settings) },
    },
  });

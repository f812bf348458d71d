import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';

/** Asks the user to confirm before repeating something that an earlier attempt may already have done. */
export const confirmRetry = (message: string, confirmText: string, onConfirm: () => void) =>
  showDialog({
    message,
    cancelable: true,
    buttons: { neutral: { text: strings('cancel') }, positive: { text: confirmText, onPress: onConfirm } },
  });

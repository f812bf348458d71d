import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';

/** Before a second try at what an earlier one may have done already. */
export const askAgain = (message: string, text: string, again: () => void) =>
  showDialog({
    message,
    cancelable: true,
    buttons: { neutral: { text: strings('cancel') }, positive: { text, onPress: again } },
  });

import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { setDoubtful } from './doubts';

/** Before a second try at what an earlier one may have done already. */
export function askAgain(what: readonly string[], message: string, text: string, again: () => void) {
  const onPress = async () => {
    await Promise.all(what.map((one) => setDoubtful(one, false)));
    again();
  };
  showDialog({
    message,
    cancelable: true,
    buttons: { neutral: { text: strings('cancel') }, positive: { text, onPress } },
  });
}

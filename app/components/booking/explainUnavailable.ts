import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';

/** Days of the stay were taken, or are over. */
export const explainUnavailable = (onRead?: () => void) =>
  showDialog({
    message: strings('booking_date_unavailable'),
    cancelable: true,
    buttons: { positive: { text: strings('ok'), onPress: onRead } },
  });

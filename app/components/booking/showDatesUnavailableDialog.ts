import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';

/** Shows a dialog when the chosen dates are already booked or in the past. */
export const showDatesUnavailableDialog = (onConfirm?: () => void) =>
  showDialog({
    message: strings('booking_date_unavailable'),
    cancelable: true,
    buttons: { positive: { text: strings('ok'), onPress: onConfirm } },
  });

import { strings } from '@/app/texts';
import { UnreadablePicture } from '@/platform/images';
import { toast } from '@/ui-kit';

export const showUnsupportedFileToast = () => toast({ type: 'error', body: strings('file_format_error') });

/** Shows a toast if the error means that an image file is unreadable. Throws all other errors again. */
export function handleUnreadableImage(error: unknown): undefined {
  if (!(error instanceof UnreadablePicture)) throw error;
  showUnsupportedFileToast();
}

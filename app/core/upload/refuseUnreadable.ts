import { strings } from '@/app/texts';
import { UnreadablePicture } from '@/platform/images';
import { toast } from '@/ui-kit';

export const refuseFile = () => toast({ type: 'error', body: strings('file_format_error') });

/** Catches what a picture's file is to blame for, and nothing else. */
export function refuseUnreadable(error: unknown): undefined {
  if (!(error instanceof UnreadablePicture)) throw error;
  refuseFile();
}

import type { RefObject } from 'react';
import { share } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import type { CaptureAreaHandle } from '@/platform/capture';
import { toast } from '@/ui-kit';
import { useSubmit } from './useSubmit';

/** Takes a screenshot of an area and opens the share dialog. */
export function useShareScreenshot(
  area: RefObject<CaptureAreaHandle | null>,
  options?: Parameters<CaptureAreaHandle['capture']>[0],
) {
  const { submit: captureAndShareScreenshot, isPending: isSharing } = useSubmit('shareCapture', async () => {
    try {
      const url = await area.current?.capture(options);
      await share({ title: '', url, type: 'image/png' });
    } catch {
      toast({ type: 'error', body: strings('error_something_wrong') });
    }
  });
  return { captureAndShareScreenshot, isSharing };
}

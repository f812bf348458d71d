import { hideToast, showToast } from './currentToast';
import type { ToastType } from './toastStyles';

interface ToastOptions {
  body?: string;
  type?: ToastType;
  onPress?: () => void;
}

/** Shows a short message above the current screen. Can be called from anywhere. */
export function toast({ body = '', type = 'success', onPress }: ToastOptions): void {
  try {
    // Wait briefly, so that the toast appears after everything else that the caller starts at the same time.
    setTimeout(() => {
      showToast({
        type,
        text: body,
        visibilityTime: type === 'error' ? 7000 : 10000,
        onPress: () => {
          onPress?.();
          hideToast();
        },
      });
    }, 50);
  } catch (error) {
    console.warn(error);
  }
}

import type { ToastType } from './kinds';
import { hideToast, showToast } from './layer';

interface ToastOptions {
  body?: string;
  type?: ToastType;
  onPress?: () => void;
}

/** Reports an outcome in one line, from anywhere. */
export function toast({ body = '', type = 'success', onPress }: ToastOptions): void {
  try {
    // Whatever the caller sets off in the same turn is done before it shows.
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

import { AccessibilityInfo } from 'react-native';
import type { ToastType } from './toastStyles';

export interface ShownToast {
  type: ToastType;
  text: string;
  visibilityTime: number;
  onPress: () => void;
}

type ToastHost = (toast: ShownToast | undefined) => void;

const toastHosts: ToastHost[] = [];
let currentToast: { toast: ShownToast; host?: ToastHost } | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

// Shows a toast in the `TarvikToastProvider` that was mounted last. If a drawer is open, that is the provider
// inside the drawer. A toast in another provider would be hidden behind the drawer.
function showOnNewestHost(toast: ShownToast) {
  const host = toastHosts.at(-1);
  if (host !== currentToast?.host) currentToast?.host?.(undefined);
  currentToast = { toast, host };
  host?.(toast);
}

/**
 * Registers a component that can show toasts, and returns a function to remove it. A visible toast moves to
 * the new host, and back when the host is removed.
 */
export function addToastHost(host: ToastHost) {
  toastHosts.push(host);
  if (currentToast) showOnNewestHost(currentToast.toast);
  return () => {
    toastHosts.splice(toastHosts.indexOf(host), 1);
    if (currentToast) showOnNewestHost(currentToast.toast);
  };
}

export function hideToast() {
  clearTimeout(timer);
  currentToast?.host?.(undefined);
  currentToast = undefined;
}

/** Hides the current toast if it shows an error. Called when the user tries again. */
export function hideErrorToast() {
  if (currentToast?.toast.type === 'error') hideToast();
}

/**
 * Hides the current toast if its type is "info", such as the toast about a new chat message. Called when the
 * chat shows new messages, because the toast would cover them.
 */
export function hideInfoToast() {
  if (currentToast?.toast.type === 'info') hideToast();
}

/** Shows a toast in place of the current one. */
export function showToast(toast: ShownToast) {
  hideToast();
  if (!toastHosts.length) return;
  timer = setTimeout(hideToast, toast.visibilityTime);
  showOnNewestHost(toast);
  // Needed on Android, where screen readers skip pressable elements in a live region. Browsers read them, and
  // ignore this call.
  AccessibilityInfo.announceForAccessibility(toast.text);
}

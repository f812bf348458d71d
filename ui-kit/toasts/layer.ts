import { AccessibilityInfo } from 'react-native';
import type { ToastType } from './kinds';

export interface ShownToast {
  type: ToastType;
  text: string;
  visibilityTime: number;
  onPress: () => void;
}

type Host = (toast: ShownToast | undefined) => void;

const hosts: Host[] = [];
let current: { toast: ShownToast; host?: Host } | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

// The newest host shows the toast: the one inside an open drawer lies above it.
function place(toast: ShownToast) {
  const host = hosts.at(-1);
  if (host !== current?.host) current?.host?.(undefined);
  current = { toast, host };
  host?.(toast);
}

/** The toast on screen moves above a drawer that opens, and outlives one that closes. */
export function mountHost(host: Host) {
  hosts.push(host);
  if (current) place(current.toast);
  return () => {
    hosts.splice(hosts.indexOf(host), 1);
    if (current) place(current.toast);
  };
}

export function hideToast() {
  clearTimeout(timer);
  current?.host?.(undefined);
  current = undefined;
}

/** A new attempt takes back the failure of the last one. */
export function hideErrorToast() {
  if (current?.toast.type === 'error') hideToast();
}

/** What it announces is on screen by now. */
export function hideInfoToast() {
  if (current?.toast.type === 'info') hideToast();
}

/** Takes the place of the toast on screen, if there is one. */
export function showToast(toast: ShownToast) {
  hideToast();
  if (!hosts.length) return;
  timer = setTimeout(hideToast, toast.visibilityTime);
  place(toast);
  // Android doesn't read out anything pressable in a live region. Browsers do, and ignore this call.
  AccessibilityInfo.announceForAccessibility(toast.text);
}

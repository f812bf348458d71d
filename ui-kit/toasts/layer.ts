import type { ToastType } from './kinds';

export interface ShownToast {
  type: ToastType;
  text: string;
  visibilityTime: number;
  onPress: () => void;
}

type Host = (toast: ShownToast | undefined) => void;

// The newest host shows the toast: the one inside an open drawer lies above it.
const hosts: Host[] = [];
let current: ShownToast | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function draw() {
  const newest = hosts.at(-1);
  for (const host of hosts) host(host === newest ? current : undefined);
}

export function mountHost(host: Host) {
  hosts.push(host);
  draw();
  return () => {
    hosts.splice(hosts.indexOf(host), 1);
    draw();
  };
}

export function hideToast() {
  clearTimeout(timer);
  current = undefined;
  draw();
}

/** Takes the place of the toast on screen, if there is one. */
export function showToast(toast: ShownToast) {
  clearTimeout(timer);
  current = toast;
  timer = setTimeout(hideToast, toast.visibilityTime);
  draw();
}

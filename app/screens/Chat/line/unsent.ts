import { useSyncExternalStore } from 'react';
import type { Outgoing } from './outgoing';
import type { Talk } from './talk';

// Pictures and voice notes that could not be sent outlive the screen: they wait in their conversation.
let unsent: Outgoing[] = [];
const listeners = new Set<() => void>();

function change(next: Outgoing[]) {
  unsent = next;
  for (const listener of [...listeners]) listener();
}

export const keepUnsent = (outgoing: Outgoing) => change([...unsent, outgoing]);
export const dropUnsent = (outgoing: Outgoing) => change(unsent.filter((one) => one !== outgoing));

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** What waits in this conversation, the oldest first. */
export function useUnsent(talk: Talk | undefined) {
  const all = useSyncExternalStore(subscribe, () => unsent);
  return all.filter((one) => one.talk.userId === talk?.userId && one.talk.pId === talk.pId);
}

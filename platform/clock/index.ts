import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60000;

/** The device's own date, as midnight UTC: a day is the same one wherever it is looked at. */
export const today = (now = new Date()) => Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());

/** The clock on the wall as if it showed UTC. */
export const wallClock = (now = new Date()) => today(now) + (now.getHours() * 60 + now.getMinutes()) * MINUTE;

function watch(look: () => void) {
  const timer = setInterval(look, MINUTE);
  // While the device sleeps, no timer runs.
  const waking = AppState.addEventListener('change', look);
  return () => {
    clearInterval(timer);
    waking.remove();
  };
}

/** What the clock says to `read`, also in an app that is never closed. It draws anew with another answer only. */
export const useClock = <Answer extends string | number | boolean>(read: () => Answer) =>
  useSyncExternalStore(watch, read, read);

/** See `today`. */
export const useToday = () => useClock(today);

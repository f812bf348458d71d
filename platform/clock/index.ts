import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60000;

/** Returns the device's current date as midnight UTC, so that a date is the same in every time zone. */
export const today = (now = new Date()) => Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());

/** Returns the device's local time as if it were UTC, to the minute: 15:00 in Riyadh becomes 15:00 UTC. */
export const localTimeAsUtc = (now = new Date()) =>
  today(now) + (now.getHours() * 60 + now.getMinutes()) * MINUTE;

function subscribe(onChange: () => void) {
  const timer = setInterval(onChange, MINUTE);
  // Timers don't run while the device sleeps, so also update when the app becomes active.
  const subscription = AppState.addEventListener('change', onChange);
  return () => {
    clearInterval(timer);
    subscription.remove();
  };
}

/** Returns the result of `getValue`, which depends on the time. Re-renders only when the result changes. */
export const useClockValue = <Value extends string | number | boolean>(getValue: () => Value) =>
  useSyncExternalStore(subscribe, getValue, getValue);

/** Returns the current date as midnight UTC, and re-renders after midnight. */
export const useToday = () => useClockValue(today);

import { useEffect, useState } from 'react';

/**
 * Counts down the given seconds. Compares the time with a deadline, because phones pause the timers of an app
 * in the background, for example while the user reads the SMS with the code.
 */
export function useCountdown(seconds: number, isInitiallyRunning: boolean) {
  const [isRunning] = useState(isInitiallyRunning);
  const [deadline, setDeadline] = useState(() => Date.now() + seconds * 1000);
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  function restart() {
    setNow(Date.now());
    setDeadline(Date.now() + seconds * 1000);
  }

  return { secondsLeft: Math.max(0, Math.round((deadline - now) / 1000)), restart };
}

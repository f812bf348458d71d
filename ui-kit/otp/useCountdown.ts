import { useEffect, useState } from 'react';

/**
 * Counts against the clock: a phone stops the timers of an app in the
 * background, which is where one reads the message with the code.
 */
export function useCountdown(seconds: number, enabled: boolean) {
  const [runs] = useState(enabled);
  const [deadline, setDeadline] = useState(() => Date.now() + seconds * 1000);
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!runs) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [runs]);

  function restart() {
    setNow(Date.now());
    setDeadline(Date.now() + seconds * 1000);
  }

  return { left: Math.max(0, Math.round((deadline - now) / 1000)), restart };
}

import { useEffect, useState } from 'react';

/** True once something has been going on for a moment: what is over at once must not flash. */
export function useLasting(isRunning: boolean, moment = 200) {
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setIsLasting(true), moment);
    return () => {
      clearTimeout(timer);
      setIsLasting(false);
    };
  }, [isRunning, moment]);
  return isLasting;
}

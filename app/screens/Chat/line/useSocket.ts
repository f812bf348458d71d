import { useEffect, useRef, useState } from 'react';
import { appStore } from '@/app/core/store';
import { appendNewMessage } from '@/app/state';
import { announceMessage } from '../bubble/author';
import { deliverAgain } from './deliver';
import { connect, disconnect } from './socket';
import { useTalk } from './talk';
import { useIsAwake } from './useIsAwake';

const LONGEST_PAUSE = 30_000;
// A login that the server refuses ends the line right after its begin.
const PROVEN = 5000;

/**
 * Keeps the conversation on the line while it can be seen. `onReturn` runs when a lost line is
 * back: something may have come meanwhile.
 */
export function useSocket(onReturn: () => void) {
  const talk = useTalk();
  const isAwake = useIsAwake();
  const [attempt, setAttempt] = useState(0);
  const failures = useRef(0);
  const latest = useRef(onReturn);
  latest.current = onReturn;

  useEffect(() => {
    if (!talk || !isAwake) return;
    let next: ReturnType<typeof setTimeout>;
    let isWanted = true;
    connect(talk, {
      onUp() {
        next = setTimeout(() => {
          failures.current = 0;
        }, PROVEN);
        if (attempt) latest.current();
      },
      onThread(message) {
        appStore.dispatch(appendNewMessage(message));
        announceMessage(message);
      },
      onLost(unanswered, isRefused) {
        clearTimeout(next);
        deliverAgain(unanswered);
        // What the server refused on this line it may take through its own door.
        if (!isWanted || isRefused) return;
        failures.current += 1;
        const pause = Math.min(LONGEST_PAUSE, 500 * 2 ** failures.current);
        next = setTimeout(() => setAttempt((count) => count + 1), pause);
      },
    });
    return () => {
      isWanted = false;
      clearTimeout(next);
      disconnect();
    };
  }, [talk, isAwake, attempt]);
}

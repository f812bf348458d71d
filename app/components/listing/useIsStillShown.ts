import { useEffect, useRef } from 'react';
import { useIsCurrentScreen } from '@/app/core/navigation';

/** Tells later whether the user is still looking at the listing. */
export function useIsStillShown(id: number) {
  const isCurrentScreen = useIsCurrentScreen();
  const shownId = useRef<number | undefined>(id);
  useEffect(() => {
    shownId.current = id;
    return () => {
      shownId.current = undefined;
    };
  }, [id]);
  return () => shownId.current === id && isCurrentScreen();
}

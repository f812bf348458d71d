import { useEffect, useRef } from 'react';
import { useGetIsCurrentScreen } from '@/app/core/navigation';

/** Returns a function that checks whether the user is still viewing this listing. */
export function useGetIsListingShown(listingId: number) {
  const isCurrentScreen = useGetIsCurrentScreen();
  const shownId = useRef<number | undefined>(listingId);
  useEffect(() => {
    shownId.current = listingId;
    return () => {
      shownId.current = undefined;
    };
  }, [listingId]);
  return () => shownId.current === listingId && isCurrentScreen();
}

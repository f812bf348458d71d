import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { useAppDispatch } from '@/app/core/store';
import { closeModalOver } from './general';

/**
 * Returns a function that closes the modal around the calling component. The function returns whether the
 * modal was still open. If the modal was already closed, another modal may be open now and stays open.
 */
export function useCloseModal() {
  const dispatch = useAppDispatch();
  const routeKey = useContext(NavigationRouteContext)?.key;
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => {
    const wasOpen = isOpen.current;
    if (wasOpen) dispatch(closeModalOver(routeKey));
    return wasOpen;
  }, [dispatch, routeKey]);
}

import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { useAppDispatch } from '@/app/core/store';
import { closeModalOver } from './general';

/**
 * Closes the modal that the calling part stands in, and tells whether it was open until now. Once
 * that is gone, another one may be open.
 */
export function useCloseModal() {
  const dispatch = useAppDispatch();
  const pageKey = useContext(NavigationRouteContext)?.key;
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => {
    const wasOpen = isOpen.current;
    if (wasOpen) dispatch(closeModalOver(pageKey));
    return wasOpen;
  }, [dispatch, pageKey]);
}

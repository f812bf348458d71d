import { useEffect, useState } from 'react';
import { useUser } from './useUser';
import { messenger } from '@/platform/messenger';

export function useFetchIntercomUnreadCount() {
  const isSignedIn = Boolean(useUser().user);
  const [unreadCount, setUnreadCount] = useState(0);

  useEffect(() => {
    if (!isSignedIn) return;
    const stop = messenger.onUnreadCount(setUnreadCount);
    return () => {
      stop();
      setUnreadCount(0);
    };
  }, [isSignedIn]);

  return { unreadCount };
}

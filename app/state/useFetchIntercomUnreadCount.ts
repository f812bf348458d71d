import { useEffect, useState } from 'react';
import { messenger } from '@/platform/messenger';
import { useUser } from './useUser';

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

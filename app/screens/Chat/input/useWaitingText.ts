import { useEffect } from 'react';
import { useAppSelector } from '@/app/core/store';
import { fill } from '../line/field';
import { useTalk } from '../line/talk';

/** A text that could not be sent is there again whenever its conversation is opened. */
export function useWaitingText() {
  const talk = useTalk();
  const opened = useAppSelector((state) => state.chat.user);
  useEffect(() => {
    if (talk && opened) fill(talk);
  }, [talk, opened]);
}

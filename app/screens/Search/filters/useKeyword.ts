import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/app/core/store';
import { updateKeyword } from '@/app/state';

const TYPING_PAUSE = 500;

/** What is typed is searched when the typing pauses, or at once with `search`. */
export function useKeyword() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // The field starts empty, so the search may not keep an earlier word.
  useEffect(() => {
    dispatch(updateKeyword({ keyword: '' }));
    return () => clearTimeout(timer.current);
  }, [dispatch]);

  const search = (keyword = text) => {
    clearTimeout(timer.current);
    dispatch(updateKeyword({ keyword }));
  };
  const type = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    timer.current = setTimeout(search, TYPING_PAUSE, typed);
  };
  const clear = () => {
    setText('');
    search('');
  };
  return { text, type, search, clear };
}

import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/app/core/store';
import { updateKeyword } from '@/app/state';

const SEARCH_DELAY = 500;

/**
 * Holds the text of the keyword search. Searches when the user stops typing, or immediately with `search`.
 */
export function useKeywordSearchInput() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Clears the keyword of an earlier search, because the text input starts empty.
  useEffect(() => {
    dispatch(updateKeyword({ keyword: '' }));
    return () => clearTimeout(timer.current);
  }, [dispatch]);

  const search = (keyword = text) => {
    clearTimeout(timer.current);
    dispatch(updateKeyword({ keyword }));
  };
  const type = (keyword: string) => {
    setText(keyword);
    clearTimeout(timer.current);
    timer.current = setTimeout(search, SEARCH_DELAY, keyword);
  };
  const clear = () => {
    setText('');
    search('');
  };
  return { text, type, search, clear };
}

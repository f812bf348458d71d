import { useEffect, useRef } from 'react';
import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import { isMedia } from '../line/outgoing';
import { useTalk } from '../line/talk';
import { dropUnsent, useUnsent } from '../line/unsent';

/** What could not be sent stands in the field again in its order, before what was typed since. */
export function useReturnedTexts() {
  const [returned] = useUnsent(useTalk()).filter((one) => !isMedia(one));
  const back = useRef('');
  useEffect(() => {
    if (!returned) return;
    const { text } = appStore.getState().chat;
    const { content } = returned.record;
    const earlier = text.startsWith(back.current) ? back.current : '';
    // The opening sentence of a conversation is in the field by itself.
    const typed = !earlier && text === content ? '' : text.slice(earlier.length).trimStart();
    back.current = [earlier, content].filter(Boolean).join(' ');
    // The blank is for whoever is typing on.
    appStore.dispatch(setText(`${back.current} ${typed}`));
    dropUnsent(returned);
  }, [returned]);
}

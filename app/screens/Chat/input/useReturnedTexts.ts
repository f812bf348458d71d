import { useEffect } from 'react';
import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import { isMedia } from '../line/outgoing';
import { useTalk } from '../line/talk';
import { dropUnsent, useUnsent } from '../line/unsent';

/** What could not be sent stands in the field again, before what was typed since. */
export function useReturnedTexts() {
  const [returned] = useUnsent(useTalk()).filter((one) => !isMedia(one));
  useEffect(() => {
    if (!returned) return;
    const { text } = appStore.getState().chat;
    const { content } = returned.record;
    appStore.dispatch(setText(text === content ? text : [content, text].filter(Boolean).join(' ')));
    dropUnsent(returned);
  }, [returned]);
}

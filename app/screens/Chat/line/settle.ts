import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import { isArrived, isMedia, type Outgoing } from './outgoing';
import { dropUnsent, keepUnsent } from './unsent';

// The line broke before the server's answer, and nobody could be asked.
let doubtful: Outgoing[] = [];

export function keepDoubtful(outgoing: Outgoing) {
  doubtful.push(outgoing);
  keepUnsent(outgoing);
}

/** What has arrived in the open conversation after all is not offered for sending again. */
export function settle(messages: Thread[]) {
  const { user, text } = appStore.getState().chat;
  const arrived = doubtful.filter(
    (outgoing) =>
      outgoing.talk.pId === user?.user_id && messages.some((message) => isArrived(outgoing, message)),
  );
  doubtful = doubtful.filter((outgoing) => !arrived.includes(outgoing));
  for (const outgoing of arrived) {
    dropUnsent(outgoing);
    const { content } = outgoing.record;
    if (!isMedia(outgoing) && text.startsWith(content)) {
      appStore.dispatch(setText(text.slice(content.length).trimStart()));
    }
  }
}

import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import { isArrived, isMedia, isSame, type Outgoing } from './outgoing';
import { dropUnsent, keepUnsent } from './unsent';

// No answer came, which the server may have given all the same.
let doubtful: Outgoing[] = [];

export function keepDoubtful(outgoing: Outgoing) {
  doubtful.push(outgoing);
  keepUnsent(outgoing);
}

/** The failed message that this one repeats: before it goes out again the server is asked for it. */
export function takeDoubtful({ talk, record }: Outgoing) {
  const repeated = doubtful.find(
    (one) => one.talk.pId === talk.pId && isSame(one, { ...record, sender_id: talk.userId }),
  );
  doubtful = doubtful.filter((one) => one !== repeated);
  return repeated;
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

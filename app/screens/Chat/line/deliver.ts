import { sendMessageViaAPI, type Thread } from '@/app/api/chat';
import { asList } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { appendNewMessage } from '@/app/state';
import { isArrived, type Outgoing } from './outgoing';
import { sendMessageViaSocket } from './socket';
import { isOpen, type Talk } from './talk';
import { tryToFetchThreads } from './threads';
import { keepUnsent } from './unsent';

const refetchList = () => queryClient.invalidateQueries({ queryKey: ['fetchMsgList'] });

const show = (talk: Talk, message: Thread) => {
  if (isOpen(talk)) appStore.dispatch(appendNewMessage(message));
};

async function sendThroughServer(outgoing: Outgoing) {
  try {
    const message = await sendMessageViaAPI(outgoing.record);
    if (message) show(outgoing.talk, message);
    else keepUnsent(outgoing);
  } catch {
    keepUnsent(outgoing);
  }
  setTimeout(refetchList, 200);
}

/** A message comes into the conversation when the server gives it back. */
export async function deliver(outgoing: Outgoing) {
  if (!sendMessageViaSocket(outgoing)) await sendThroughServer(outgoing);
}

/** For messages of which a lost socket has told nothing: what the server holds is not sent twice. */
export async function deliverAgain(unanswered: Outgoing[]) {
  const [first] = unanswered;
  if (!first) return;
  const { userId, pId } = first.talk;
  try {
    const arrived = asList((await tryToFetchThreads({ userId, pId }))?.list).reverse();
    for (const outgoing of unanswered) {
      const index = arrived.findIndex((message) => isArrived(outgoing, message));
      const [message] = index < 0 ? [] : arrived.splice(index, 1);
      if (message) show(outgoing.talk, message);
      else await sendThroughServer(outgoing);
    }
  } catch {
    for (const outgoing of unanswered) keepUnsent(outgoing);
  }
}

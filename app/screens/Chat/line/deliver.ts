import { refetchChats, sendMessageViaAPI, type Thread } from '@/app/api/chat';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { forThisLogin, untilLoginChanges } from '@/app/core/login';
import { appStore } from '@/app/core/store';
import { appendNewMessage, backgroundUpload } from '@/app/state';
import { isArrived, type Outgoing } from './outgoing';
import { keepDoubtful, takeDoubtful } from './settle';
import { sendMessageViaSocket } from './socket';
import { isOpen, type Talk } from './talk';
import { tryToFetchThreads } from './threads';
import { keepUnsent } from './unsent';

const show = (talk: Talk, message: Thread) => {
  if (isOpen(talk)) appStore.dispatch(appendNewMessage(message));
};

async function sendThroughServer(outgoing: Outgoing) {
  const message = await sendMessageViaAPI(outgoing.record).catch(() => null);
  if (message) show(outgoing.talk, message);
  else keepDoubtful(outgoing);
  setTimeout(refetchChats, 200);
}

const turns = new Map<number, Promise<unknown>>();

/** What is said in a conversation goes out one after another, or a slow message would be overtaken. */
function inTurn({ userId, pId }: Talk, outgoing: Outgoing[], send: () => Promise<void>) {
  const before = turns.get(pId) ?? Promise.resolve();
  const turn = before.then(async () => {
    // Whoever signed out meanwhile finds it in the field again.
    if (appStore.getState().auth.user?.user_id === userId) await send();
    else outgoing.forEach(keepDoubtful);
  });
  const ended = untilLoginChanges(turn);
  turns.set(pId, ended);
  return ended;
}

/** Gives the message with its file's name, and nothing for a file that cannot be sent. */
async function upload(outgoing: Outgoing, path: string): Promise<Outgoing | undefined> {
  try {
    const payload = await forThisLogin(backgroundUpload({ path, folder: appConfig.folders.chat }));
    return payload ? { ...outgoing, file: undefined, record: { ...outgoing.record, payload } } : undefined;
  } catch {
    keepUnsent(outgoing);
    return undefined;
  }
}

/** A message comes into the conversation when the server gives it back. */
export async function deliver(outgoing: Outgoing) {
  const ready = outgoing.file ? await upload(outgoing, outgoing.file) : outgoing;
  if (!ready) return;
  const failed = takeDoubtful(ready);
  if (failed) return deliverAgain([failed]);
  await inTurn(ready.talk, [ready], async () => {
    if (!sendMessageViaSocket(ready)) await sendThroughServer(ready);
  });
}

async function sendMissing({ userId, pId }: Talk, unanswered: Outgoing[]) {
  try {
    const arrived = asList((await tryToFetchThreads({ userId, pId }))?.list).reverse();
    for (const outgoing of unanswered) {
      const index = arrived.findIndex((message) => isArrived(outgoing, message));
      const [message] = index < 0 ? [] : arrived.splice(index, 1);
      if (message) show(outgoing.talk, message);
      else await sendThroughServer(outgoing);
    }
  } catch {
    unanswered.forEach(keepDoubtful);
  }
}

/** For messages of which a lost socket has told nothing: what the server holds is not sent twice. */
export async function deliverAgain(unanswered: Outgoing[]) {
  const talk = unanswered[0]?.talk;
  if (talk) await inTurn(talk, unanswered, () => sendMissing(talk, unanswered));
}

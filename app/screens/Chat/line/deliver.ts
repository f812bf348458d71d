import { refetchChats, sendMessageViaAPI, type Thread } from '@/app/api/chat';
import { asList } from '@/app/core/helpers';
import { untilLoginChanges } from '@/app/core/login';
import { RefusedError, showFailure } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { appendNewMessage } from '@/app/state';
import type { Outgoing } from './outgoing';
import { answered, findAnswer, keepDoubtful, setOut, takeDoubtful } from './settle';
import { sendMessageViaSocket } from './socket';
import { isOpen, type Talk } from './talk';
import { tryToFetchThreads } from './threads';
import { keepUnsent } from './unsent';

function show(outgoing: Outgoing, message: Thread) {
  answered(outgoing, message);
  if (isOpen(outgoing.talk)) appStore.dispatch(appendNewMessage(message));
}

// Every other failure is shown by its request.
const tellRefusal = (error: unknown) => {
  if (error instanceof RefusedError) showFailure(error.message);
};

async function sendThroughServer(outgoing: Outgoing) {
  const message = await sendMessageViaAPI(outgoing.record).catch(tellRefusal);
  if (message) show(outgoing, message);
  else keepDoubtful(outgoing);
  setTimeout(refetchChats, 200);
}

const turns = new Map<number, Promise<unknown>>();

/** What is said in a conversation goes out one after another, or a slow message would be overtaken. */
function inTurn({ userId, pId }: Talk, outgoing: Outgoing[], send: () => Promise<void>) {
  const before = turns.get(pId) ?? Promise.resolve();
  const turn = before.then(async () => {
    // Whoever signed out meanwhile finds it in the field again.
    if (appStore.getState().auth.user?.user_id !== userId) return outgoing.forEach(keepDoubtful);
    outgoing.forEach(setOut);
    await send();
  });
  const ended = untilLoginChanges(turn);
  turns.set(pId, ended);
  return ended;
}

/** Gives the message with its file's name, and nothing for a file that cannot be sent. */
async function upload(outgoing: Outgoing): Promise<Outgoing | undefined> {
  const { file, record } = outgoing;
  if (!file) return outgoing;
  try {
    const name = await file.upload();
    return name ? { ...outgoing, file: undefined, record: { ...record, [file.as]: name } } : undefined;
  } catch {
    keepUnsent(outgoing);
    return undefined;
  }
}

/** A message comes into the conversation when the server gives it back. */
export async function deliver(outgoing: Outgoing) {
  const ready = await upload(outgoing);
  if (!ready) return;
  const failed = takeDoubtful(ready);
  if (failed) return deliverAgain([failed]);
  await inTurn(ready.talk, [ready], async () => {
    if (!sendMessageViaSocket(ready)) await sendThroughServer(ready);
  });
}

async function sendMissing({ userId, pId }: Talk, unanswered: Outgoing[]) {
  try {
    const arrived = asList((await tryToFetchThreads({ userId, pId }))?.list);
    for (const outgoing of unanswered) {
      const message = findAnswer(outgoing, arrived);
      if (message) show(outgoing, message);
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

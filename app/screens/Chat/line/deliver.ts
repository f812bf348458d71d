import { refetchChats, sendMessageViaAPI, type Thread } from '@/app/api/chat';
import { asList, noop } from '@/app/core/helpers';
import { isOutcomeUnknown, RefusedError, showFailure } from '@/app/core/request';
import { settleOnSessionChange, trackSession } from '@/app/core/session';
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

const fetchLatest = async ({ userId, pId }: Talk) => asList((await tryToFetchThreads({ userId, pId }))?.list);

async function sendThroughServer(outgoing: Outgoing) {
  const sent = sendMessageViaAPI(outgoing.record).catch(async (error) => {
    // Every other failure is shown by its request.
    if (error instanceof RefusedError) showFailure(error.message);
    if (isOutcomeUnknown(error)) return findAnswer(outgoing, await fetchLatest(outgoing.talk));
  });
  // A sign-out ends the waiting, not the message.
  const message = await settleOnSessionChange(sent).catch(noop);
  if (message) show(outgoing, message);
  else keepDoubtful(outgoing);
  setTimeout(refetchChats, 200);
}

async function send(outgoing: Outgoing) {
  setOut(outgoing);
  if (!sendMessageViaSocket(outgoing)) await sendThroughServer(outgoing);
}

const isSignedIn = ({ userId }: Talk) => appStore.getState().auth.user?.user_id === userId;

const turns = new Map<number, Promise<unknown>>();

/** What is said in a conversation goes out one after another, or a slow message would be overtaken. */
function inTurn(talk: Talk, outgoing: Outgoing[], run: () => Promise<void>) {
  const before = turns.get(talk.pId) ?? Promise.resolve();
  const turn = before.then(async () => {
    // Whoever signed out meanwhile finds it in the field again.
    if (isSignedIn(talk)) await run();
    else outgoing.forEach(keepDoubtful);
  });
  turns.set(talk.pId, turn);
  return turn;
}

/** Gives the message with its file's name, and nothing for a file that cannot be sent. */
async function upload(outgoing: Outgoing): Promise<Outgoing | undefined> {
  const { file, record } = outgoing;
  if (!file) return outgoing;
  const isSameLogin = trackSession();
  try {
    const name = await settleOnSessionChange(file.upload());
    if (name) return { ...outgoing, file: undefined, record: { ...record, [file.as]: name } };
    if (!isSameLogin()) keepUnsent(outgoing);
  } catch {
    keepUnsent(outgoing);
  }
  return undefined;
}

/** For a message that holds failed ones: of those the server may have some, which are not sent again. */
async function sendRepeated(outgoing: Outgoing, repeated: Outgoing[], rest: string) {
  const { talk, record } = outgoing;
  const saying = (content: string) => ({ ...outgoing, record: { ...record, content } });
  const pieces = rest ? [...repeated, saying(rest)] : repeated;
  await inTurn(talk, pieces, async () => {
    const messages = await fetchLatest(talk).catch(() => undefined);
    if (!messages) return pieces.forEach(keepDoubtful);
    const missing = pieces.filter((piece) => {
      const message = findAnswer(piece, messages);
      if (message) show(piece, message);
      return !message;
    });
    if (missing.length === pieces.length) await send(outgoing);
    else if (missing.length)
      await send(saying(missing.map((piece) => piece.record.content.trim()).join(' ')));
  });
}

/** A message comes into the conversation when the server gives it back. */
export async function deliver(outgoing: Outgoing) {
  const ready = await upload(outgoing);
  if (!ready) return;
  const { repeated, rest } = takeDoubtful(ready);
  if (repeated.length) await sendRepeated(ready, repeated, rest);
  else await inTurn(ready.talk, [ready], () => send(ready));
}

async function sendMissing(talk: Talk, unanswered: Outgoing[]) {
  try {
    const arrived = await fetchLatest(talk);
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

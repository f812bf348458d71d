import type { Thread } from '@/app/api/chat';
import { appStore } from '@/app/core/store';
import { keyOfMessage } from '@/app/state';
import { removeReturnedText, takeBack } from './field';
import { isArrived, isMedia, isSame, type Outgoing } from './outgoing';
import { dropUnsent, keepUnsent } from './unsent';

// Two equal messages become two of the server's: one that is known to be another's is no answer.
const underWay = new Set<Outgoing>();
const answers = new Set<string>();

// No answer came, which the server may have given all the same.
let doubtful: Outgoing[] = [];

const isInTalkOf = (one: Outgoing, other: Outgoing) =>
  one.talk.userId === other.talk.userId && one.talk.pId === other.talk.pId;
const isEqual = (one: Outgoing, other: Outgoing) =>
  isInTalkOf(one, other) && isSame(one, { ...other.record, sender_id: other.talk.userId });

export const setOut = (outgoing: Outgoing) => underWay.add(outgoing);

export function answered(outgoing: Outgoing, message: Thread) {
  underWay.delete(outgoing);
  answers.add(keyOfMessage(message));
}

/** Known to be what became of a message of this device. */
export const isAnswer = (message: Thread) => answers.has(keyOfMessage(message));

/** What the server has made of a message whose answer was lost, if it has arrived. */
export function findAnswer(outgoing: Outgoing, messages: Thread[]) {
  const rivals = [...underWay].filter((one) => one !== outgoing && isEqual(one, outgoing));
  const possible = messages.filter(
    (message) => isArrived(outgoing, message) && !answers.has(keyOfMessage(message)),
  );
  return possible[rivals.length];
}

export function keepDoubtful(outgoing: Outgoing) {
  underWay.delete(outgoing);
  doubtful.push(outgoing);
  if (isMedia(outgoing)) keepUnsent(outgoing);
  else takeBack(outgoing);
}

/**
 * The failed messages that this one repeats: a picture itself, or the texts that had come back into
 * the field and go out with it. What the user has added to them is the rest.
 */
export function takeDoubtful(outgoing: Outgoing) {
  if (isMedia(outgoing)) {
    const repeated = doubtful.filter((one) => isEqual(one, outgoing)).slice(0, 1);
    doubtful = doubtful.filter((one) => !repeated.includes(one));
    return { repeated, rest: '' };
  }
  const returned = doubtful.filter((one) => !isMedia(one) && isInTalkOf(one, outgoing));
  doubtful = doubtful.filter((one) => !returned.includes(one));
  let rest = `${outgoing.record.content.trim()} `;
  const repeated = returned.filter(({ record }) => {
    const content = `${record.content.trim()} `;
    const isKept = rest.startsWith(content);
    if (isKept) rest = rest.slice(content.length).trimStart();
    return isKept;
  });
  return { repeated, rest: rest.trim() };
}

/** What has arrived in the open conversation after all is not offered for sending again. */
export function settle(messages: Thread[]) {
  const { user } = appStore.getState().chat;
  for (const outgoing of doubtful.filter(({ talk }) => talk.pId === user?.user_id)) {
    const message = findAnswer(outgoing, messages);
    if (!message) continue;
    answered(outgoing, message);
    doubtful = doubtful.filter((one) => one !== outgoing);
    if (isMedia(outgoing)) dropUnsent(outgoing);
    else removeReturnedText(outgoing);
  }
}

import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import type { Outgoing } from './outgoing';
import { isOpen, type Talk } from './talk';

interface Field {
  text: string;
  /** What could not be sent and stands at its head again, unless the user has changed it there. */
  returned: string[];
}

// The fields that hold such texts wait in their conversations, as they were left.
const waiting = new Map<string, Field>();

const keyOf = ({ userId, pId }: Talk) => `${userId}-${pId}`;
const join = (texts: string[]) => texts.join(' ');
const typedIn = ({ text, returned }: Field) => text.slice(join(returned).length).trimStart();

function change(talk: Talk, field: Field) {
  if (field.text && field.returned.length) waiting.set(keyOf(talk), field);
  else waiting.delete(keyOf(talk));
  if (isOpen(talk)) appStore.dispatch(setText(field.text));
}

/** For what the user types, and for '' once that is sent. */
export function write(talk: Talk | undefined, text: string) {
  const field = talk && waiting.get(keyOf(talk));
  if (field) change(talk, { ...field, text });
  else appStore.dispatch(setText(text));
}

/** Puts a text that could not be sent after the earlier ones, and before what was typed since. */
export function takeBack({ talk, record }: Outgoing) {
  const content = record.content.trim();
  const held = isOpen(talk) ? appStore.getState().chat.text : '';
  const { text, returned } = waiting.get(keyOf(talk)) ?? { text: held, returned: [] };
  const earlier = text.startsWith(join(returned)) ? returned : [];
  // The opening sentence of a conversation is in the field by itself.
  const typed = !earlier.length && text === content ? '' : typedIn({ text, returned: earlier });
  const next = [...earlier, content];
  // The blank after it is for whoever is typing on.
  change(talk, { text: join([...next, typed]), returned: next });
}

/** For a text that has arrived after all. */
export function removeReturnedText({ talk, record }: Outgoing) {
  const field = waiting.get(keyOf(talk));
  const place = field?.returned.indexOf(record.content.trim()) ?? -1;
  if (!field || place < 0 || !field.text.startsWith(join(field.returned))) return;
  const rest = field.returned.filter((_, index) => index !== place);
  change(talk, { text: join([...rest, typedIn(field)]), returned: rest });
}

/** For a conversation that has been opened: what waits there stands before its opening sentence. */
export function fill(talk: Talk) {
  const field = waiting.get(keyOf(talk));
  if (!field) return;
  const { text } = appStore.getState().chat;
  const isHeld = field.text.includes(text.trim());
  change(talk, isHeld ? field : { ...field, text: join([field.text.trimEnd(), text]) });
}

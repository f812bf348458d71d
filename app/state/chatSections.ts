import type { Thread } from '@/app/api/chat';

/** The messages of one day. */
export interface ChatSection {
  title: string;
  data: Thread[];
}

/**
 * Returns the local date under which the chat shows a message. A message from the last second before midnight
 * is shown under the next day.
 */
export function formatDateOfMessage(time: number) {
  const date = new Date(time + 1000);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-');
}

export function convertSection(messages: Thread[]): ChatSection[] {
  const days = new Map<string, Thread[]>();
  for (const message of messages) {
    const title = formatDateOfMessage(message.send_time);
    const day = days.get(title);
    if (day) day.push(message);
    else days.set(title, [message]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}

/**
 * Builds a key from sender and time, because messages have no id. Nobody sends two messages at the same
 * moment.
 */
export const getMessageKey = ({ sender_id, send_time }: Thread) => `${sender_id}-${send_time}`;

/**
 * Adds messages to the sections. Skips duplicates, because the same message can arrive over the socket and
 * with a loaded page.
 */
export function mergeMessages(sections: ChatSection[], newMessages: Thread[]) {
  const currentMessages = sections.flatMap(({ data }) => data);
  const all = new Map(
    [...currentMessages, ...newMessages].map((message) => [getMessageKey(message), message]),
  );
  if (all.size === currentMessages.length) return sections;
  return convertSection([...all.values()].sort((first, second) => second.send_time - first.send_time));
}

import type { Thread } from '@/app/api/chat';

/** The messages of one day. */
export interface ChatSection {
  title: string;
  data: Thread[];
}

/** Equal for all moments of a local day, whose last second counts as the next one's. */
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

/** Messages bear no number: nobody sends two at the same moment. */
export const keyOfMessage = ({ sender_id, send_time }: Thread) => `${sender_id}-${send_time}`;

/** One that came with a page and over the socket too stays one. */
export function addMessages(sections: ChatSection[], added: Thread[]) {
  const held = sections.flatMap(({ data }) => data);
  const all = new Map([...held, ...added].map((message) => [keyOfMessage(message), message]));
  if (all.size === held.length) return sections;
  return convertSection([...all.values()].sort((one, other) => other.send_time - one.send_time));
}

import type { World } from '../world';
import { findBetween, markRead, type Written, write } from './conversations';
import type { serveChat } from './socket';

interface Between {
  /** Phone numbers or user ids. */
  from: number;
  to: number;
}
interface Writing extends Between, Partial<Written> {
  listing_id?: number;
}

/** What a second person does, and what becomes of the line. */
export function chatActions(world: () => World, socket: ReturnType<typeof serveChat>) {
  const idOf = (person: number) => world().findByPhone(person)?.user_id ?? person;
  return {
    '/chat/write': ({ from, to, listing_id, content = '', ...written }: Writing) =>
      write(world(), idOf(from), idOf(to), { content, ...written }, listing_id),
    '/chat/read': ({ from, to }: Between) => {
      const conversation = findBetween(world(), idOf(from), idOf(to));
      if (conversation) markRead(conversation, idOf(from));
      return { found: Boolean(conversation) };
    },
    '/chat/line': ({ up }: { up: boolean }) => {
      socket.setLine(up);
      return { up };
    },
  };
}

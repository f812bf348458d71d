import type { Person } from '../records';

export const SUPPORT = 165;
export const SYSTEM = 0;
export const BOOKINGS = 9;

const own: Record<number, { name: string; img: string }> = {
  [SYSTEM]: { name: 'تطبيق ترفيك', img: 'tarvik.jpg' },
  [BOOKINGS]: { name: 'حجوزات ترفيك', img: 'office-9.jpg' },
};

/** Users, and the senders that are nobody's account. */
export function findParty({ people }: { people: Map<number, Person> }, id: number) {
  const person = people.get(id);
  if (!person) return own[id];
  return { name: person.name, img: person.img, phone: String(person.phone) };
}
